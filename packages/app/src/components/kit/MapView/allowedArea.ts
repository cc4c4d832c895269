import type { Position } from '~/platform/position';
import { distanceBetween } from '~/utils/distance';

/** How far from its start a point may be moved, in metres. */
export const ALLOWED_DISTANCE = 2000;

/** How much the map shows when it opens, in degrees. */
export const LOCATION_DELTA = 0.007;

export const isValidLocation = (start: Position, point: Position) =>
  distanceBetween(start, point) <= ALLOWED_DISTANCE;
