import type { ReactNode, Ref } from 'react';
import type { Position } from '../position';

export interface MapHandle {
  /** Brings a place to the middle, in so many milliseconds. With a `span` of its own it is also nearer or farther. */
  moveTo: (place: Position, duration: number, span?: number) => void;
}

/** What can be seen of the world, in degrees. */
export interface MapArea {
  north: number;
  south: number;
  east: number;
  west: number;
  /** At 0 the whole world is 256 points wide, and each step doubles that. */
  zoom: number;
}

export interface MapMarker {
  id: string;
  place: Position;
  /** On a phone it is drawn once, if it is a function, when that calls `onDrawn`: many moving views are slow. */
  picture: ReactNode | ((onDrawn: () => void) => ReactNode);
  /** Which part of the picture is at the place; its bottom when left out. */
  anchor?: 'bottom' | 'middle';
  /** Only what has a name can be pressed. */
  label?: string;
  onPress?: () => void;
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
  /** Shows where the customer is, and follows them. Only for those who share their position. */
  showsCustomer?: boolean;
  showsScale?: boolean;
  /** What lies over the map's edges. */
  insets?: { top: number; bottom: number };
  /** Tells the middle all the while that the map moves. */
  onMove?: (middle: Position) => void;
  /** Tells what can be seen when the map has opened, and whenever it has come to rest. */
  onRest?: (area: MapArea) => void;
  onPress?: (place: Position) => void;
}
