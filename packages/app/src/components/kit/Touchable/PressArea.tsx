import { useId, useState } from 'react';
import { Animated, Pressable, type Insets } from 'react-native';
import { duration, touchSize } from '~/theme/tokens';
import { metrics } from '~/platform/metrics';
import type { PressAreaProps } from './types';
import { wasMeant } from './wasMeant';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/**
 * For a card that `holdsButtons`. If it had a name, Android's screen reader would say only that and leave out its
 * texts, such as prices. If it were accessible, an iPhone's screen reader wouldn't find the buttons inside.
 */
const cardWithButtons = { 'aria-label': undefined, accessible: !metrics.is_ios };

const missingReach = (length: number) => Math.max(0, (touchSize - length) / 2);

/** The area that a finger presses. It dims at once, and a small one takes presses beyond its edges too. */
export function PressArea({
  dimTo,
  holdsButtons,
  series,
  needsLook,
  style,
  hitSlop,
  onLayout,
  onPress,
  onPressIn,
  onPressOut,
  ...props
}: PressAreaProps) {
  const id = useId();
  const [opacity] = useState(() => new Animated.Value(1));
  const [reach, setReach] = useState<Insets>();

  const fadeTo = (toValue: number) =>
    Animated.timing(opacity, { toValue, duration: duration.press, useNativeDriver: true }).start();

  return (
    <AnimatedPressable
      {...props}
      {...(holdsButtons && cardWithButtons)}
      hitSlop={hitSlop ?? reach}
      onLayout={(event) => {
        const { width, height } = event.nativeEvent.layout;
        const [across, down] = [missingReach(width), missingReach(height)];
        if (hitSlop === undefined && (across || down || reach)) {
          setReach({ left: across, right: across, top: down, bottom: down });
        }
        onLayout?.(event);
      }}
      onPress={(event) => {
        const { pageX: x, pageY: y, timestamp: time } = event.nativeEvent;
        const hasPlace = Boolean(x || y); // a screen reader presses without one
        if (!hasPlace || wasMeant({ control: id, series, needsLook, x, y, time })) onPress?.(event);
      }}
      onPressIn={(event) => {
        fadeTo(dimTo);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        fadeTo(1);
        onPressOut?.(event);
      }}
      // the caller's style comes last, because callers mark disabled buttons with an opacity of their own
      style={[{ opacity }, style]}
    />
  );
}
