import type { Position } from '~/platform/position';
import { distanceBetween, middleOf } from '~/utils/distance';

/** In degrees: a few streets, because a closer view of a single store would show nothing around it. */
const leastSpan = 0.02;

export interface View {
  /** The centre. */
  start: Position;
  /** Degrees from edge to edge. */
  span: number;
}

/** What the map shows first: the customer and the nearest store, or else the centre of all stores. */
export function firstView(stores: readonly Position[], customer: Position | null): View | null {
  if (!stores.length) return null;
  const start = customer ?? middleOf(stores);
  const byDistance = [...stores].sort(
    (one, other) => distanceBetween(start, one) - distanceBetween(start, other),
  );
  const near = byDistance[0];
  const far = customer ?? byDistance[byDistance.length - 1];
  const difference = Math.max(Math.abs(far.lat - near.lat), Math.abs(far.lng - near.lng));
  return { start, span: Math.max(leastSpan, difference * (customer ? 2.5 : 1.5)) };
}

/** In degrees: close enough to tell two doors of one street apart. */
const leastDetail = 0.003;

/** A view of all these places, with a margin. */
export function viewOf(places: readonly Position[]): View {
  const edges = (values: number[]) => [Math.min(...values), Math.max(...values)];
  const [south, north] = edges(places.map(({ lat }) => lat));
  const [west, east] = edges(places.map(({ lng }) => lng));
  return {
    start: { lat: (south + north) / 2, lng: (west + east) / 2 },
    span: Math.max(leastDetail, 1.4 * Math.max(north - south, east - west)),
  };
}
