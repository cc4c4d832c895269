import { startTransition, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { scrollerOf } from '~/platform/scrollerOf';
import { whenIdle } from './whenIdle';
import type { WhenNear as onPhones } from './WhenNear';
import type { WhenNearProps } from './types';

/** In a browser scrolling and code share a thread, so that a block also comes before, while nothing else happens. */
export const WhenNear = (({ isFirst = false, height, children }: WhenNearProps) => {
  const place = useRef<View>(null);
  const [isMounted, setMounted] = useState(isFirst);

  useEffect(() => {
    if (isMounted) return;
    const mount = () => startTransition(() => setMounted(true));
    const giveUp = whenIdle(mount);
    const end = new AbortController();
    const node = place.current as unknown as HTMLElement;
    const scroller = scrollerOf(node);
    const mountWithin = (rootMargin: string) => {
      const observer = new IntersectionObserver(
        (changes) => changes.some((change) => change.isIntersecting) && mount(),
        { root: scroller, rootMargin },
      );
      observer.observe(node);
      end.signal.addEventListener('abort', () => observer.disconnect());
    };
    // many never scroll, and on a slow phone what they don't see would hold up their first tap
    mountWithin('10%');
    const widen = () => mountWithin('100%');
    (scroller ?? window).addEventListener('scroll', widen, { once: true, passive: true, signal: end.signal });
    return () => {
      giveUp();
      end.abort();
    };
  }, [isMounted]);

  return (
    <View ref={place} style={{ minHeight: height }}>
      {isMounted && children}
    </View>
  );
}) satisfies typeof onPhones;
