import type { ReactNode, Ref } from 'react';
import type { Position } from '../position';

export interface MapHandle {
  /** Brings a place to the middle, in so many milliseconds. */
  moveTo: (place: Position, duration: number) => void;
}

export interface MapMarker {
  id: string;
  place: Position;
  /** Stands above the place, its bottom at it. */
  picture: ReactNode;
}

/** A map that fills its parent and that the customer can drag and zoom. */
export interface MapProps {
  ref?: Ref<MapHandle>;
  /** What a screen reader calls it. */
  label: string;
  /** The middle when the map opens; afterwards `moveTo` and the customer move it. */
  start: Position;
  /** Degrees from edge to edge, both ways. */
  span: number;
  circle?: { center: Position; /** Metres. */ radius: number; color: string; borderColor: string };
  markers?: readonly MapMarker[];
  /** Tells the middle all the while that the map moves. */
  onMove?: (middle: Position) => void;
  onPress?: (place: Position) => void;
}
