import { raffleRulesFile, writePage } from './documents';
import { readPicture } from './pictures';
import { geocode, suggestPlaces } from './places/maps';
import { lookUpPostalCode } from './places/postalCode';
import { drawTile } from './places/tiles';
import { json, type Reply } from './reply';

type Query = Record<string, string>;

const nothingHere: Reply = { status: 404, type: 'text/plain; charset=utf-8', body: 'Não encontrado' };

/** What the gateway serves beside the API: pictures, sample pages, and stand-ins for outside services. */
const pages: [path: RegExp, answer: (part: string, query: Query) => Reply][] = [
  [
    /^\/pictures\/(.+)$/,
    (path) => {
      const picture = readPicture(path);
      return picture ? { status: 200, ...picture } : nothingHere;
    },
  ],
  [/^\/pages\/regulamento\.pdf$/, () => ({ status: 200, type: 'application/pdf', body: raffleRulesFile() })],
  [
    /^\/pages\/([\w-]+)$/,
    (name) => {
      const body = writePage(name);
      return body ? { status: 200, type: 'text/html; charset=utf-8', body } : nothingHere;
    },
  ],
  [
    /^\/tiles\/\d+\/(\d+\/\d+)\.svg$/,
    (place) => {
      const [x, y] = place.split('/').map(Number);
      return { status: 200, type: 'image/svg+xml', body: drawTile(x, y) };
    },
  ],
  [/^\/ws\/(\d+)\/json\/?$/, (digits) => json(lookUpPostalCode(digits))],
  [/^\/maps\/api\/place\/autocomplete\/json$/, (_, { input = '' }) => json(suggestPlaces(input))],
  [/^\/maps\/api\/geocode\/json$/, (_, query) => json(geocode(query))],
];

export function answerPage(pathname: string, query: Query): Reply {
  for (const [path, answer] of pages) {
    const match = pathname.match(path);
    if (match) return answer(match[1], query);
  }
  return nothingHere;
}
