import { StyleSheet, View, type ViewStyle } from 'react-native';
import { light, wayOf, type SweepProps } from './light';

/** Plain CSS, so that a page from the server moves before its JavaScript runs. */
const makeStyle = (round: number) =>
  StyleSheet.create({
    light: {
      ...StyleSheet.absoluteFill,
      backgroundImage: light,
      animationKeyframes: wayOf(round, (x) => `translateX(${x})`),
      animationDuration: `${round}ms`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
      animationFillMode: 'backwards',
    } as ViewStyle,
  }).light;

const made = new Map<number, ViewStyle>();

function styleOf(round: number) {
  const style = made.get(round) ?? makeStyle(round);
  made.set(round, style);
  return style;
}

export const Sweep = ({ round, delay }: SweepProps) => (
  <View style={[styleOf(round), { animationDelay: `${delay}ms` } as ViewStyle]} />
);
