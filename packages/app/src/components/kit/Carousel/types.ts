import type { ReactElement, ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

export type Slide = { key: string; content: ReactNode; style: ViewStyle };

export type SlidesProps = {
  slides: readonly Slide[];
  /** How many slides are drawn at first. The others are drawn when they come near the visible part. */
  initialCount?: number;
  /** The slide to bring into view. */
  currentIndex: number;
  contentContainerStyle: ViewStyle;
  empty?: ReactElement;
};
