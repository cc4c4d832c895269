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
    const node = place.current as unknown as HTMLElement;
    const observer = new IntersectionObserver(
      (changes) => changes.some((change) => change.isIntersecting) && mount(),
      { root: scrollerOf(node), rootMargin: '100%' },
    );
    observer.observe(node);
    return () => {
      giveUp();
      observer.disconnect();
    };
  }, [isMounted]);

  return (
    <View ref={place} style={{ minHeight: height }}>
      {isMounted && children}
    </View>
  );
}) satisfies typeof onPhones;
