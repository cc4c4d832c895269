/*
 * Does the work of the native hook with CSS: an animation for the entry, and a transition for
 * movements to the side.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { duration } from '~/theme/tokens';

export const SlidingView = View;

/** Plain CSS, because `Animated` would add a tenth to the storefront's own code. */
export function useSlide() {
  const isStill = useReducedMotion();
  // Offset and time change together: a finger's moves have time 0 and apply at once, while
  // `slideTo` gives the browser a time to glide in.
  const [{ x, time }, setPlace] = useState({ x: 0, time: 0 });
  return {
    follow: (dx: number) => setPlace({ x: dx, time: 0 }),
    slideTo(to: number, then?: () => void) {
      setPlace({ x: to, time: duration.open });
      // The timer lasts as long as the transition, so `then` runs when the view has arrived.
      if (then) setTimeout(then, duration.open);
    },
    style: [
      !isStill && styles.entry,
      { transform: [{ translateX: x }], transitionDuration: `${time}ms` } as ViewStyle,
    ],
  };
}

/**
 * Only the start is given, so the entry ends at the element's own opacity and transform.
 */
const styles = StyleSheet.create({
  entry: {
    transitionProperty: 'transform',
    animationKeyframes: { from: { opacity: 0, transform: 'translateY(-120px)' } },
    animationDuration: `${duration.slide}ms`,
  } as ViewStyle,
});
