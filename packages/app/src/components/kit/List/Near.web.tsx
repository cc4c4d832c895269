import { startTransition, useEffect, useRef, useState, type RefObject } from 'react';
import { View, type ScrollView, type ViewProps, type ViewStyle } from 'react-native';
import { elementOf } from '~/platform/elementOf.web';
import { scrollerOf } from '~/platform/scrollerOf';

type NearProps = ViewProps & {
  /** Where the content scrolls from side to side. */
  scroller?: RefObject<ScrollView | null>;
  /** Whether the content is mounted from the start, also in a page from the server. */
  isFirst: boolean;
  /** The width or height to reserve until the content has been mounted. */
  estimate: Pick<ViewStyle, 'width' | 'height'>;
};

/**
 * Mounts its content only while it is less than the scroller's own size away from the visible part. The browser's
 * observer watches for that, so scrolling runs no code of ours until something comes near.
 */
export function Near({ scroller, isFirst, estimate, style, children, ...props }: NearProps) {
  const view = useRef<View>(null);
  const [isNear, setNear] = useState(isFirst);
  const [seen, setSeen] = useState<NearProps['estimate']>();

  useEffect(() => {
    const node = elementOf(view.current);
    let wasNear = isFirst;
    const observer = new IntersectionObserver(
      (changes) => {
        const { isIntersecting, boundingClientRect } = changes[changes.length - 1];
        if (!boundingClientRect.width) return; // hidden behind another screen
        // the element with the keyboard's focus must stay mounted
        const staysNear = isIntersecting || node.contains(document.activeElement);
        if (wasNear && !staysNear) {
          // spreading a DOMRect gives an empty object
          const { width, height } = boundingClientRect;
          setSeen({ width, height });
        }
        wasNear = staysNear;
        startTransition(() => setNear(staysNear));
      },
      {
        root: scroller ? elementOf(scroller.current) : scrollerOf(node),
        rootMargin: '100%',
      },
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
