/*
 * Draws the light that crosses one placeholder box, as an endless Reanimated animation that takes
 * `round` milliseconds for each repeat.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { light, sweepKeyframes, type SweepProps } from './light';

/**
 * The delay is waited for once, so boxes with the same `round` keep their distance in later
 * repeats. Until it is over, 'backwards' holds the first keyframe, which keeps the light outside
 * its box.
 */
export const Sweep = ({ round, delay }: SweepProps) => (
  <Animated.View
    style={[
      styles.light,
      {
        animationName: sweepKeyframes(round, (translateX) => [{ translateX }]),
        animationDuration: round,
        animationDelay: delay,
        animationTimingFunction: 'linear',
        animationIterationCount: 'infinite',
        animationFillMode: 'backwards',
      },
    ]}
  />
);

const styles = StyleSheet.create({
  light: { ...StyleSheet.absoluteFill, experimental_backgroundImage: light },
});
