import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { View, type LayoutChangeEvent, type ScrollView, type ScrollViewProps } from 'react-native';
import { elementOf } from '~/platform/elementOf.web';

const behaviorOf = (animated = true) => (animated ? 'smooth' : 'instant');

/**
 * In the storefront the page itself scrolls, and a list or a screen stands in it at its full length. So this scroller
 * doesn't scroll: it passes the window's scrolling on to its listeners, and scrolls the window.
 */
export function Scroller({
  ref,
  style,
  contentContainerStyle,
  testID,
  onScroll,
  onContentSizeChange,
  onLayout,
  children,
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const content = useRef<View>(null);
  const element = () => elementOf(content.current);
  const hasListener = Boolean(onScroll);

  useImperativeHandle(
    ref,
    () =>
      ({
        scrollTo: ({ y = 0, animated }: { y?: number; animated?: boolean }) =>
          window.scrollTo({ top: y, behavior: behaviorOf(animated) }),
        scrollToEnd: ({ animated } = {}) =>
          element().scrollIntoView({ block: 'end', behavior: behaviorOf(animated) }),
      }) as ScrollView,
    [],
  );

  const report = useEffectEvent(() => {
    const { top, width, height } = element().getBoundingClientRect();
    const layout = { x: 0, y: 0, width, height: window.innerHeight };
    const contentSize = { width, height };
    onContentSizeChange?.(width, height);
    onLayout?.({ nativeEvent: { layout } } as LayoutChangeEvent);
    onScroll?.({
      nativeEvent: { contentOffset: { x: 0, y: -top }, layoutMeasurement: layout, contentSize },
    } as never);
  });
  useEffect(() => {
    if (!hasListener) return;
    // the observer can still report when the list has just been unmounted
    const listen = () => content.current && report();
    const observer = new ResizeObserver(listen);
    observer.observe(element());
    for (const event of ['scroll', 'resize']) window.addEventListener(event, listen, { passive: true });
    return () => {
      observer.disconnect();
      for (const event of ['scroll', 'resize']) window.removeEventListener(event, listen);
    };
  }, [hasListener]);

  return (
    <View ref={content} testID={testID} style={[style, contentContainerStyle]}>
      {children}
    </View>
  );
}
