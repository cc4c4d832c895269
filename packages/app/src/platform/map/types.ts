import type { ReactNode, Ref } from 'react';
import type { Position } from '../position';

export interface MapHandle {
  /** Moves the map's middle to a place within `duration` milliseconds. `span` also changes the zoom. */
  moveTo: (place: Position, duration: number, span?: number) => void;
}

/** The visible part of the world, in degrees. */
export interface MapArea {
  north: number;
  south: number;
  east: number;
  west: number;
  /** At zoom 0 the whole world is 256 points wide; each further step doubles that. */
  zoom: number;
}

export interface MapMarker {
  id: string;
  place: Position;
  /**
   * What the pin shows. A picture that has to load is given as a function and calls `onDrawn` when it is there: from
   * then on phones keep it as a still image, because many live views slow the map down.
   */
  picture: ReactNode | ((onDrawn: () => void) => ReactNode);
  /** The part of the picture that touches the place; "bottom" by default. */
  anchor?: 'bottom' | 'middle';
  /** The pin's name for screen readers. Without one it can't be pressed. */
  label?: string;
  onPress?: () => void;
}

/** A map that fills its parent. The customer can drag and zoom it. */
export interface MapProps {
  ref?: Ref<MapHandle>;
  /** For screen readers. */
  label: string;
  /** The map's middle when it opens. Later only `moveTo` and the customer move it. */
  start: Position;
  /** The map's width and height in degrees. */
  span: number;
  circle?: { center: Position; /** Metres. */ radius: number; color: string; borderColor: string };
  markers?: readonly MapMarker[];
  /** Shows the customer's position and follows it. Set it only if the customer shares their position. */
  showsCustomer?: boolean;
  showsScale?: boolean;
  /** The heights of what covers the map at its edges. */
  insets?: { top: number; bottom: number };
  /** Called with the map's middle while it moves. */
  onMove?: (middle: Position) => void;
  /** Called with the visible area when the map has opened, and each time it stops moving. */
  onRest?: (area: MapArea) => void;
  onPress?: (place: Position) => void;
}
