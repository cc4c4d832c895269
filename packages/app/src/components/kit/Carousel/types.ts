import type { ReactElement, ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

export type Slide = { key: string; content: ReactNode; style: ViewStyle };

export type SlidesProps = {
  slides: readonly Slide[];
  /** How many are drawn at first; the others follow as they come near. */
  initialCount?: number;
  /** The one to bring into view; the first is there from the start. */
  currentIndex: number;
  contentContainerStyle: ViewStyle;
  empty?: ReactElement;
};
