import { useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo, PanResponder, StyleSheet } from 'react-native';
import { column } from '~/theme/column';
import { radius, shadows, space } from '~/theme/tokens';
import { Text } from '../Text/Text';
import { SlidingView, useSlide } from './useSlide';
import { useSnackBarTheme, type SnackBarType } from './useSnackBarTheme';

type SnackBarProps = {
  message: string;
  type: SnackBarType;
  /** A new number starts the message's time again. */
  edition: number;
  onClose: () => void;
};

/** How many milliseconds a message stays. */
const stay = 5000;

/** A line of text that slides in, and leaves by time, by a press, or by a swipe to either side. */
export function SnackBar({ message, type, edition, onClose }: SnackBarProps) {
  const { icon, ...colors } = useSnackBarTheme()[type];
  const { follow, slideTo, style } = useSlide();

  const leave = useEffectEvent(onClose);
  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(message);
    const timer = setTimeout(() => leave(), stay);
    return () => clearTimeout(timer);
  }, [message, edition]);

  const [swipe] = useState(() =>
    PanResponder.create({
      // the message covers the header's back button, so a press closes it
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_, { dx }) => follow(dx),
      onPanResponderRelease: (event, { dx, vx }) => {
        event.preventDefault(); // a browser on a phone would also press what lies below the message
        const leaves = Math.abs(dx) > 100 || Math.abs(vx) > 0.5;
        if (Math.abs(dx) < 8) onClose();
        else if (leaves) slideTo(Math.sign(dx) * 500, onClose);
        else slideTo(0);
      },
      onPanResponderTerminate: () => slideTo(0),
    }),
  );

  return (
    <SlidingView {...swipe.panHandlers} style={[styles.bar, colors, style]}>
      {icon}
      <Text raw flex={1} fontWeight="500" color={colors.color}>
        {message}
      </Text>
    </SlidingView>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...shadows.floating,
    ...column,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.t3,
    minHeight: 52,
    paddingVertical: space.t2,
    paddingHorizontal: space.t4,
    borderLeftWidth: 10,
    borderRadius: radius.card,
    // otherwise a browser's mouse would select the text in place of moving it
    userSelect: 'none',
  },
});
