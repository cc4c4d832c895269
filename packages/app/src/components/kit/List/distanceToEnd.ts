/*
 * Gathers the content height, the visible height and the scroll offset, which arrive in separate
 * events, into one shared ref, and reports the distance anew after each event.
 */
import { useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

type Listeners = Pick<
  ScrollViewProps,
  'scrollEventThrottle' | 'onScroll' | 'onContentSizeChange' | 'onLayout'
>;

/** Props for a scroll view, with which it reports how much content is left below its visible part. */
export function useDistanceToEnd(
  onDistanceToEnd?: (distance: number, hasScrolled: boolean) => void,
): Listeners {
  const measured = useRef({ content: 0, visible: 0, offset: 0 });
  const hasScrolled = useRef(false);
  // Comes after both refs, so that the hooks run in the same order whether or not there is a
  // callback.
  if (!onDistanceToEnd) return {};

  const note = (change: Partial<typeof measured.current>) => {
    const { content, visible, offset } = Object.assign(measured.current, change);
    if (offset > 0) hasScrolled.current = true;
    // Waits until both heights are known. With 2000 of content, 800 visible and an offset of 900,
    // it reports 300.
    if (content && visible) onDistanceToEnd(content - offset - visible, hasScrolled.current);
  };
  return {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => note({ offset: nativeEvent.contentOffset.y }),
    onContentSizeChange: (_, content) => note({ content }),
    onLayout: ({ nativeEvent }) => note({ visible: nativeEvent.layout.height }),
  };
}
