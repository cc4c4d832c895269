import type { StyleProp, ViewStyle } from 'react-native';
import type { ReactNode } from 'react';

export interface ThumbProps {
  'aria-label': string;
  'aria-valuemin': number;
  'aria-valuemax': number;
  'aria-valuenow': number;
  'aria-valuetext': string;
  onGrab: () => void;
  /** Pixels from where it was grabbed. */
  onDrag: (distance: number) => void;
  /** Without a finger: by keys, or by a screen reader's gestures. */
  onMove: (value: number) => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}
