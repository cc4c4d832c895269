import { distanceBetween } from '~/utils/distance';
import { plain } from '~/utils/text';
import type { Place } from '../data/stores';
import { streets, type Street } from '../data/streets';

/** In kilometres. */
export const distance = (from: Place, to: Place) => distanceBetween(from, to) / 1000;

export const streetAt = (postalCode: string): Street | undefined => {
  const digits = postalCode.replace(/\D/g, '');
  return streets.find((street) => street.postalCode === digits);
};

const words = (text: string) => plain(text).split(/[^a-z0-9]+/);

/**
 * Finds streets for a search text. Each word must begin a word of the street's name, neighbourhood or city. Numbers are
 * ignored.
 */
export function searchStreets(text: string): Street[] {
  const wanted = words(text).filter((word) => word && !/^\d+$/.test(word));
  if (!wanted.length) return [];
  return streets.filter((street) => {
    const known = words(`${street.name} ${street.neighborhood} ${street.city.name}`);
    return wanted.every((word) => known.some((name) => name.startsWith(word)));
  });
}

/** Finds the street in the text of an address. */
export function findStreet(address: string): Street | undefined {
  const text = plain(address);
  const named = streets.filter((street) => text.includes(plain(street.name)));
  return named.find((street) => text.includes(plain(street.city.name))) ?? named[0];
}

/** The nearest street, at most 5 km away. */
export function nearestStreet(point: Place): Street | undefined {
  const [nearest] = streets
    .map((street) => ({ street, away: distance(point, street.coordinates) }))
    .sort((a, b) => a.away - b.away);
  return nearest.away <= 5 ? nearest.street : undefined;
}

/** The position of a house. Each number is a little further along the street. */
export const houseAt = ({ coordinates }: Street, number: string): Place => ({
  lat: Number((coordinates.lat + (Number.parseInt(number, 10) || 0) * 1e-6).toFixed(6)),
  lng: coordinates.lng,
});
