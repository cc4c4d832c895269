/*
 * Answers requests outside the GraphQL endpoint. `answerPage` tries the patterns in `pages` from
 * top to bottom, and the first match decides: its handler gets the pattern's first group and the
 * visit, and returns the reply. An address that no pattern matches gets `nothingHere`.
 */
import type { Account } from './account';
import { raffleRulesFile, samplePage } from './textPages';
import { readPicture } from './pictures';
import { geocode, mapsLibrary, suggestPlaces } from './places/maps';
import { lookUpPostalCode } from './places/postalCode';
import { drawTile } from './places/tiles';
import { json, type Reply } from './reply';
import { paymentPage } from './shop/paymentPage';

interface Visit {
  query: Record<string, string>;
  method: string;
  accountOf: (id: string) => Account;
}

const nothingHere: Reply = { status: 404, type: 'text/plain; charset=utf-8', body: 'Não encontrado' };

/**
 * Both null and an empty text lead to the 404 reply.
 */
const page = (body: string | null): Reply =>
  body ? { status: 200, type: 'text/html; charset=utf-8', body } : nothingHere;

/** Everything besides the API: pictures, sample pages, and imitations of outside services. */
const pages: [path: RegExp, answer: (part: string, visit: Visit) => Reply][] = [
  [
    /^\/pictures\/(.+)$/,
    (path) => {
      const picture = readPicture(path);
      return picture ? { status: 200, ...picture } : nothingHere;
    },
  ],
  [/^\/pages\/regulamento\.pdf$/, () => ({ status: 200, type: 'application/pdf', body: raffleRulesFile() })],
  [/^\/pages\/([\w-]+)$/, (name) => page(samplePage(name))],
  [
    /^\/pages\/picpay\/([\w-]+\/\d+)$/,
    (path, { method, accountOf }) => {
      // A handler receives a single group, so the pattern captures both parts together:
      // "pomarim/48210" becomes the account "pomarim" and the order "48210". A POST passes true as
      // the last argument, other methods false.
      const [account, order] = path.split('/');
      return page(paymentPage(accountOf(account), order, method === 'POST'));
    },
  ],
  [
    /^\/tiles\/\d+\/(\d+\/\d+)\.svg$/,
    (place) => {
      // From "/tiles/14/5/7.svg" only 5 and 7 arrive here. The first number must be there but
      // doesn't affect the drawing.
      const [x, y] = place.split('/').map(Number);
      return { status: 200, type: 'image/svg+xml', body: drawTile(x, y) };
    },
  ],
  [/^\/ws\/(\d+)\/json\/?$/, (digits) => json(lookUpPostalCode(digits))],
  [/^\/maps\/api\/js$/, () => ({ status: 200, type: 'text/javascript; charset=utf-8', body: mapsLibrary() })],
  [/^\/maps\/api\/place\/autocomplete\/json$/, (_, { query }) => json(suggestPlaces(query.input ?? ''))],
  [/^\/maps\/api\/geocode\/json$/, (_, { query }) => json(geocode(query))],
];

export function answerPage(pathname: string, visit: Visit): Reply {
  for (const [path, answer] of pages) {
    // Patterns without a group leave `match[1]` undefined, so their handlers must not use the
    // first argument.
    const match = pathname.match(path);
    if (match) return answer(match[1], visit);
  }
  return nothingHere;
}
