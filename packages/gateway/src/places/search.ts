import { distanceBetween } from '~/utils/distance';
import { plain } from '~/utils/text';
import type { Place } from '../data/stores';
import { streets, type Street } from '../data/streets';

/** Kilometres along the earth's surface. */
export const distance = (from: Place, to: Place) => distanceBetween(from, to) / 1000;

export const streetAt = (postalCode: string): Street | undefined => {
  const digits = postalCode.replace(/\D/g, '');
  return streets.find((street) => street.postalCode === digits);
};

const words = (text: string) => plain(text).split(/[^a-z0-9]+/);

/** Streets whose name, neighbourhood or city begins each word of the text; house numbers don't count. */
export function searchStreets(text: string): Street[] {
  const wanted = words(text).filter((word) => word && !/^\d+$/.test(word));
  if (!wanted.length) return [];
  return streets.filter((street) => {
    const known = words(`${street.name} ${street.neighborhood} ${street.city.name}`);
    return wanted.every((word) => known.some((name) => name.startsWith(word)));
  });
}

/** The street that a whole address text names. */
export function findStreet(address: string): Street | undefined {
  const text = plain(address);
  const named = streets.filter((street) => text.includes(plain(street.name)));
  return named.find((street) => text.includes(plain(street.city.name))) ?? named[0];
}

/** The street nearest to a point, within a walk of it. */
export function nearestStreet(point: Place): Street | undefined {
  const [nearest] = streets
    .map((street) => ({ street, away: distance(point, street.coordinates) }))
    .sort((a, b) => a.away - b.away);
  return nearest.away <= 5 ? nearest.street : undefined;
}

/** Houses of one street don't share a point: each number stands a little further along. */
export const houseAt = ({ coordinates }: Street, number: string): Place => ({
  lat: Number((coordinates.lat + (Number.parseInt(number, 10) || 0) * 1e-6).toFixed(6)),
  lng: coordinates.lng,
});
