import { startTransition, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { elementOf } from '~/platform/elementOf.web';
import { scrollerOf } from '~/platform/scrollerOf';
import { whenIdle } from './whenIdle';
import type * as phone from './WhenNear';
import type { WhenNearProps } from './types';

/** In a browser, mounting a block can hold up the scrolling. So blocks are also mounted earlier, while it is idle. */
export const WhenNear = (({ isFirst = false, height, children }: WhenNearProps) => {
  const place = useRef<View>(null);
  const [isMounted, setMounted] = useState(isFirst);

  useEffect(() => {
    if (isMounted) return;
    const mount = () => startTransition(() => setMounted(true));
    const cancelIdle = whenIdle(mount);
    const unmounted = new AbortController();
    const node = elementOf(place.current);
    const scroller = scrollerOf(node);
    const mountWithin = (rootMargin: string) => {
      const observer = new IntersectionObserver(
        (changes) => changes.some((change) => change.isIntersecting) && mount(),
        { root: scroller, rootMargin },
      );
      observer.observe(node);
      unmounted.signal.addEventListener('abort', () => observer.disconnect());
    };
    // Before the first scroll, only a block close to the window is mounted: many customers never scroll, and on a slow
    // phone more blocks would delay the answer to the first tap.
    mountWithin('10%');
    const widen = () => mountWithin('100%');
    (scroller ?? window).addEventListener('scroll', widen, {
      once: true,
      passive: true,
      signal: unmounted.signal,
    });
    return () => {
      cancelIdle();
      unmounted.abort();
    };
  }, [isMounted]);

  return (
    <View ref={place} style={{ minHeight: height }}>
      {isMounted && children}
    </View>
  );
}) satisfies typeof phone.WhenNear;
