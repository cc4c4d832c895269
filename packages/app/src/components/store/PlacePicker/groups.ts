import type { Place } from '../StoreItem/places';

/** A state or a city, and how many places it holds. */
export interface Group {
  name: string;
  count: number;
}

type Compare = (one: string, other: string) => number;

export const asInDictionary: Compare = (one, other) => one.localeCompare(other);
/** Compares character codes, so that names whose first letter has an accent come last. */
export const byCode: Compare = (one, other) => (one < other ? -1 : Number(one > other));

function groupsOf(names: string[], compare: Compare): Group[] {
  const counts = new Map<string, number>();
  for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1);
  return Array.from(counts, ([name, count]) => ({ name, count })).sort((one, other) =>
    compare(one.name, other.name),
  );
}

export const statesOf = (places: Place[], compare = asInDictionary) =>
  groupsOf(
    places.map(({ state }) => state),
    compare,
  );

/** The cities of one state, or of all states. */
export const citiesOf = (places: Place[], state?: string, compare = asInDictionary) =>
  groupsOf(
    places.filter((place) => state === undefined || place.state === state).map(({ city }) => city),
    compare,
  );
