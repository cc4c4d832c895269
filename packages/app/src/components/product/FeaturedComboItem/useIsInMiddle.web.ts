/*
 * Reports whether the card's top edge lies in the middle band of the window, using an
 * `IntersectionObserver`. It starts with `true` and watches nothing until the first `onScroll`
 * event.
 */
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { elementOf } from '~/platform/elementOf.web';
import { Emitter } from '~/utils/emitter';
import type * as phone from './useIsInMiddle';

/** Lets the browser watch the view, which is cheaper than measuring it at each scroll event. */
export const useIsInMiddle = (() => {
  const edge = useRef<View>(null);
  const [isInMiddle, setInMiddle] = useState(true);
  useEffect(() => {
    // The margins cut 15% off the top and 35% off the bottom: in a window 1000 high, the band runs
    // from 150 to 650. Several changes may arrive together, and the last is the newest.
    const observer = new IntersectionObserver((changes) => setInMiddle(changes.at(-1)!.isIntersecting), {
      rootMargin: '-15% 0px -35%',
    });
    // One event is enough, so the listener removes itself before the observer takes over.
    const stop = Emitter.on('onScroll', () => {
      stop();
      observer.observe(elementOf(edge.current));
    });
    // The view may go before or after the first scroll, so both the listener and the observer are
    // ended.
    return () => {
      stop();
      observer.disconnect();
    };
  }, []);
  return { edge, isInMiddle };
}) satisfies typeof phone.useIsInMiddle;
