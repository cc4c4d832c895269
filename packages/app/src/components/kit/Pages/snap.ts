import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Props that make a scroll view stop at each page. */
export const snapping = (pageWidth: number): { scroller: ScrollViewProps; page: ViewStyle } => ({
  scroller: { snapToInterval: pageWidth, disableIntervalMomentum: true, decelerationRate: 'fast' },
  page: {},
});
