import type { Store } from '~/graphql/stores/storeFragment';
import type { Unit } from '~/graphql/stores/unitFragment';
import type { Position } from '~/platform/position';
import { distanceBetween } from '~/utils/distance';

/** What online stores and club units have in common, so that one picker can list both. */
export interface Place {
  id: string;
  name: string;
  address: string;
  /** The names of the state and the city; empty texts where they aren't known. */
  state: string;
  city: string;
  position: Position | null;
}

function addressLine(address: Store['address']) {
  if (!address) return '';
  const { street, number, neighborhood, city } = address;
  const line = [street, number || 'Sem Número', neighborhood, city?.name].filter(Boolean).join(', ');
  return city?.state?.federativeUnit ? `${line} - ${city.state.federativeUnit}` : line;
}

function placeOfStore({ id, name, address, coordinates }: Store): Place {
  const city = address?.city;
  return {
    id,
    name,
    address: addressLine(address),
    state: city?.state?.name ?? '',
    city: city?.name ?? '',
    position: coordinates ?? null,
  };
}

function placeOfUnit({ _id, name, address, address_components: parts, location }: Unit): Place {
  const [lat, lng] = location?.coordinates ?? [];
  return {
    id: _id,
    name,
    address: address ?? '',
    state: parts?.federative_unit_name ?? '',
    city: parts?.city_name ?? '',
    position: lat && lng ? { lat, lng } : null,
  };
}

export const placeOf = (store: Store | Unit): Place =>
  '_id' in store ? placeOfUnit(store) : placeOfStore(store);

export interface StoreWithDistance<Item extends Store | Unit = Store | Unit> {
  store: Item;
  /** Whole metres from the customer; null where either position isn't known. */
  distance: number | null;
}

/** Sorts stores by distance. Those without a distance, or with one of 0, come last and keep their order. */
export function nearestFirst<Item extends Store | Unit>(
  stores: readonly Item[],
  from: Position | null,
): StoreWithDistance<Item>[] {
  const measured = stores.map((store) => {
    const { position } = placeOf(store);
    return { store, distance: from && position && Math.round(distanceBetween(from, position)) };
  });
  const rank = ({ distance }: StoreWithDistance) => distance || Number.MAX_SAFE_INTEGER;
  return measured.sort((one, other) => rank(one) - rank(other));
}
