import { startTransition, useEffect, useRef, useState, type RefObject } from 'react';
import { View, type ScrollView, type ViewProps, type ViewStyle } from 'react-native';

type NearProps = ViewProps & {
  scroller: RefObject<ScrollView | null>;
  /** Whether it is there from the start, also in a page from the server. */
  isFirst: boolean;
  /** The width or the height of what hasn't been seen yet. */
  estimate: Pick<ViewStyle, 'width' | 'height'>;
};

/**
 * Content that is mounted only while it is less than the scroller's own size away from what can be seen.
 * The browser watches that by itself: scrolling runs no code of ours until something comes near.
 */
export function Near({ scroller, isFirst, estimate, style, children, ...props }: NearProps) {
  const view = useRef<View>(null);
  const [isNear, setNear] = useState(isFirst);
  const [seen, setSeen] = useState<NearProps['estimate']>();

  useEffect(() => {
    const node = view.current as unknown as HTMLElement;
    let wasNear = isFirst;
    const observer = new IntersectionObserver(
      (changes) => {
        const { isIntersecting, boundingClientRect } = changes[changes.length - 1];
        if (!boundingClientRect.width) return; // another screen stands in front of it
        // what has the keyboard's focus must not vanish
        const staysNear = isIntersecting || node.contains(document.activeElement);
        if (wasNear && !staysNear) {
          // a DOMRect's measures aren't its own properties: spreading one gives nothing
          const { width, height } = boundingClientRect;
          setSeen({ width, height });
        }
        wasNear = staysNear;
        startTransition(() => setNear(staysNear));
      },
      { root: scroller.current as unknown as HTMLElement, rootMargin: '100%' },
    );
    observer.observe(node);
    return () => observer.disconnect();
  }, [scroller, isFirst]);

  const { width, height } = { ...estimate, ...seen };
  return (
    <View {...props} ref={view} style={[style, !isNear && ('width' in estimate ? { width } : { height })]}>
      {isNear && children}
    </View>
  );
}
