/*
 * Moves a view with two animated values: `entry` runs from 0 to 1 once for fading and sliding in,
 * and `side` holds the sideways offset that a finger or `slideTo` sets. Both feed one style, so a
 * swipe can begin while the view is still coming in.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { useNativeDriver } from '~/platform/nativeDriver';
import { duration } from '~/theme/tokens';

export const SlidingView = Animated.View;

/** Brings a `SlidingView` in from above, and moves it sideways with a finger. */
export function useSlide() {
  const isStill = useReducedMotion();
  // Made in state so that the same value lives through all renders; a new one would lose the
  // animation.
  const [entry] = useState(() => new Animated.Value(0));
  const [side] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(entry, {
      toValue: 1,
      duration: isStill ? 0 : duration.slide,
      useNativeDriver,
    }).start();
  }, [entry, isStill]);

  return {
    follow: (dx: number) => side.setValue(dx),
    // `then` runs when the movement ends, and also when another movement stops it early.
    slideTo: (toValue: number, then?: () => void) =>
      Animated.timing(side, { toValue, duration: duration.open, useNativeDriver }).start(then),
    style: {
      opacity: entry,
      transform: [
        { translateX: side },
        { translateY: entry.interpolate({ inputRange: [0, 1], outputRange: [-120, 0] }) },
      ],
    },
  };
}
