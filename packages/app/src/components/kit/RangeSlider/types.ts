import type { StyleProp, ViewStyle } from 'react-native';
import type { ReactNode } from 'react';

export interface ThumbProps {
  'aria-label': string;
  'aria-valuemin': number;
  'aria-valuemax': number;
  'aria-valuenow': number;
  'aria-valuetext': string;
  onGrab: () => void;
  /** Receives how many pixels the finger is from where it grabbed the thumb. */
  onDrag: (distance: number) => void;
  /** Receives the new value when a key or a screen reader moves the thumb. */
  onMove: (value: number) => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}
