import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type LayoutChangeEvent, type NativeScrollEvent, type ScrollViewProps } from 'react-native';

type EventWith<Content> = { nativeEvent: Content };

/**
 * In the storefront the page itself scrolls, and a list stands in it at its full length. So this scroller doesn't
 * scroll; it passes the window's scrolling on to its listeners.
 */
export function Scroller({
  style,
  contentContainerStyle,
  testID,
  onScroll,
  onContentSizeChange,
  onLayout,
  children,
}: ScrollViewProps) {
  const content = useRef<View>(null);
  const hasListener = Boolean(onScroll);

  const report = useEffectEvent(() => {
    const { bottom } = (content.current as unknown as HTMLElement).getBoundingClientRect();
    const height = window.innerHeight;
    onContentSizeChange?.(0, bottom + window.scrollY);
    onLayout?.({ nativeEvent: { layout: { height } } } as LayoutChangeEvent);
    onScroll?.({
      nativeEvent: { contentOffset: { y: window.scrollY } },
    } as EventWith<NativeScrollEvent> as never);
  });
  useEffect(() => {
    if (!hasListener) return;
    // the observer can still report when the list has just been unmounted
    const listen = () => content.current && report();
    const observer = new ResizeObserver(listen);
    observer.observe(content.current as unknown as HTMLElement);
    window.addEventListener('scroll', listen, { passive: true });
    return () => {
      observer.disconnect();
      window.removeEventListener('scroll', listen);
    };
  }, [hasListener]);

  return (
    <View ref={content} testID={testID} style={[style, contentContainerStyle]}>
      {children}
    </View>
  );
}
