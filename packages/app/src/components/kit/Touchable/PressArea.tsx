import { useState } from 'react';
import { Animated, Pressable, type Insets } from 'react-native';
import { duration, touchSize } from '~/theme/tokens';
import { metrics } from '~/platform/metrics';
import type { PressAreaProps } from './types';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/**
 * What has a name is all that Android's screen reader says of it, prices left out; an iPhone's doesn't even look for
 * buttons in what it can press.
 */
const open = { 'aria-label': undefined, accessible: !metrics.is_ios };

const missing = (length: number) => Math.max(0, (touchSize - length) / 2);

/** What a finger presses: it dims at once, and reaches beyond its edges where it is small. */
export function PressArea({
  dimTo,
  holdsButtons,
  style,
  hitSlop,
  onLayout,
  onPressIn,
  onPressOut,
  ...props
}: PressAreaProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [reach, setReach] = useState<Insets>();

  const fadeTo = (toValue: number) =>
    Animated.timing(opacity, { toValue, duration: duration.press, useNativeDriver: true }).start();

  return (
    <AnimatedPressable
      {...props}
      {...(holdsButtons && open)}
      hitSlop={hitSlop ?? reach}
      onLayout={(event) => {
        const { width, height } = event.nativeEvent.layout;
        const [across, down] = [missing(width), missing(height)];
        if (hitSlop === undefined && (across || down || reach)) {
          setReach({ left: across, right: across, top: down, bottom: down });
        }
        onLayout?.(event);
      }}
      onPressIn={(event) => {
        fadeTo(dimTo);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        fadeTo(1);
        onPressOut?.(event);
      }}
      // a caller's own opacity stands: it marks what is switched off
      style={[{ opacity }, style]}
    />
  );
}
