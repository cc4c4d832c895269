import { StyleSheet, View, type ViewStyle } from 'react-native';
import { light, sweepKeyframes, type SweepProps } from './light';

/** Plain CSS, so that the light already moves in a page from the server before its JavaScript runs. */
const makeStyle = (round: number) =>
  StyleSheet.create({
    light: {
      ...StyleSheet.absoluteFill,
      backgroundImage: light,
      animationKeyframes: sweepKeyframes(round, (x) => `translateX(${x})`),
      animationDuration: `${round}ms`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
      animationFillMode: 'backwards',
    } as ViewStyle,
  }).light;

const styles = new Map<number, ViewStyle>();

function styleOf(round: number) {
  const style = styles.get(round) ?? makeStyle(round);
  styles.set(round, style);
  return style;
}

export const Sweep = ({ round, delay }: SweepProps) => (
  <View style={[styleOf(round), { animationDelay: `${delay}ms` } as ViewStyle]} />
);
