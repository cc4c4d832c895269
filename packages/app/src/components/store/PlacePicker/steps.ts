import type { Place } from '../StoreItem/places';
import { citiesOf } from './groups';

/** What the customer has chosen so far. A name can be empty, for stores without a state or city. */
export interface Choice {
  state?: string;
  city?: string;
}

export type Step = 'states' | 'cities' | 'stores';

/** `total` is how many places the server knows: with a single one there is nothing to choose. */
export function stepOf(total: number, { state, city }: Choice): Step {
  if (total <= 1 || city !== undefined) return 'stores';
  return state === undefined ? 'states' : 'cities';
}

/** A state with a single city leads straight to its places. */
export function openState(places: Place[], state: string): Choice {
  const cities = citiesOf(places, state);
  return cities.length === 1 ? { state, city: cities[0].name } : { state };
}

/** The choice before this one; null at the first step. */
export function stepBack(places: Place[], { state, city }: Choice): Choice | null {
  if (state === undefined) return null;
  return city !== undefined && citiesOf(places, state).length > 1 ? { state } : {};
}
