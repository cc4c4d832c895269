/*
 * Gathers three measures from a scroll view's separate events and tells the listener what they add
 * up to. They live in a ref, so scrolling causes no render here.
 */
import { useEffectEvent, useMemo, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

type Listeners = Pick<
  ScrollViewProps,
  'scrollEventThrottle' | 'onScroll' | 'onContentSizeChange' | 'onLayout'
>;

/** What makes a scroll view tell how much content is left below its visible part. Without a listener it is nothing. */
export function useDistanceToEnd(onDistanceToEnd?: (distance: number) => void): Listeners {
  const measured = useRef({ content: 0, visible: 0, offset: 0 });
  // Each event brings one measure and the others keep their last value. Content of 2000, scrolled
  // by 500 in a view of 800, leaves 700.
  const tell = useEffectEvent((change: Partial<typeof measured.current>) => {
    const { content, visible, offset } = Object.assign(measured.current, change);
    // A size of 0 counts as not measured yet, so nothing is told before both sizes have arrived.
    if (content && visible) onDistanceToEnd?.(content - offset - visible);
  });
  // The props depend only on whether there is a listener: a new function on each render leaves
  // them unchanged, and tell still calls the latest one.
  const isHeard = Boolean(onDistanceToEnd);

  return useMemo(
    () =>
      isHeard
        ? {
            scrollEventThrottle: 16,
            onScroll: ({ nativeEvent }) => tell({ offset: nativeEvent.contentOffset.y }),
            onContentSizeChange: (_, content) => tell({ content }),
            onLayout: ({ nativeEvent }) => tell({ visible: nativeEvent.layout.height }),
          }
        : {},
    [isHeard],
  );
}
