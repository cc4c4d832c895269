import type { ScrollViewProps, ViewStyle } from 'react-native';

/** What makes a scroller come to rest on one page after the other. */
export const snapping = (pageWidth: number): { scroller: ScrollViewProps; page: ViewStyle } => ({
  scroller: { snapToInterval: pageWidth, disableIntervalMomentum: true, decelerationRate: 'fast' },
  page: {},
});
