/*
 * Mounts a block once it comes within one scroller's height of view, using an
 * `IntersectionObserver` in place of scroll events. The wrapping view keeps `height` as its
 * minimum, so the block takes up room before it has content.
 */
import { startTransition, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { WhenNear as onPhones } from './WhenNear';
import type { WhenNearProps } from './types';

/** The browser widens only the edges of the element that scrolls, not those of the window around it. */
function scrollerOf(node: HTMLElement): HTMLElement | null {
  const parent = node.parentElement;
  // Without a scrolling ancestor this ends in null, which the observer takes as the window.
  if (!parent || /auto|scroll/.test(getComputedStyle(parent).overflowY)) return parent;
  return scrollerOf(parent);
}

export const WhenNear = (({ isFirst = false, height, children }: WhenNearProps) => {
  const place = useRef<View>(null);
  const [isMounted, setMounted] = useState(isFirst);

  useEffect(() => {
    if (isMounted) return;
    const node = place.current as unknown as HTMLElement;
    // With a scroller 800 pixels high, a block is mounted up to 800 pixels before it shows.
    const observer = new IntersectionObserver(
      (changes) => changes.some((change) => change.isIntersecting) && startTransition(() => setMounted(true)),
      { root: scrollerOf(node), rootMargin: '100%' },
    );
    observer.observe(node);
    return () => observer.disconnect();
  }, [isMounted]);

  return (
    <View ref={place} style={{ minHeight: height }}>
      {isMounted && children}
    </View>
  );
}) satisfies typeof onPhones;
