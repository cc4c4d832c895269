import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type LayoutChangeEvent, type NativeScrollEvent, type ScrollViewProps } from 'react-native';

type Heard<Content> = { nativeEvent: Content };

/**
 * The storefront's page scrolls itself, so that a list stands in it at its full length: it has no scroller of its own,
 * and tells of the window's scrolling instead. Whoever watches what comes into view watches the window then.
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
  const isHeard = Boolean(onScroll);

  const tell = useEffectEvent(() => {
    const { bottom } = (content.current as unknown as HTMLElement).getBoundingClientRect();
    const height = window.innerHeight;
    onContentSizeChange?.(0, bottom + window.scrollY);
    onLayout?.({ nativeEvent: { layout: { height } } } as LayoutChangeEvent);
    onScroll?.({
      nativeEvent: { contentOffset: { y: window.scrollY } },
    } as Heard<NativeScrollEvent> as never);
  });
  useEffect(() => {
    if (!isHeard) return;
    // the observer speaks once more when the list has just gone
    const listen = () => content.current && tell();
    const observer = new ResizeObserver(listen);
    observer.observe(content.current as unknown as HTMLElement);
    window.addEventListener('scroll', listen, { passive: true });
    return () => {
      observer.disconnect();
      window.removeEventListener('scroll', listen);
    };
  }, [isHeard]);

  return (
    <View ref={content} testID={testID} style={[style, contentContainerStyle]}>
      {children}
    </View>
  );
}
