import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { duration } from '~/theme/tokens';
import { Sweep } from './Sweep';

/** A box of a placeholder, or a group that only lays out its parts. */
export type Shape = ViewStyle & {
  parts?: readonly Shape[];
  /** Light passes over the boxes in turns that begin 400 ms apart. The first turn is 0. */
  turn?: number;
};

const stagger = 400;

/** The size of a box without a given size: a short line of text. */
export const defaultSize = { width: 180, height: 16 } as const;

const lastTurn = ({ turn = 0, parts = [] }: Shape): number => Math.max(turn, ...parts.map(lastTurn));

/** A placeholder for content that is still loading: grey boxes over which light passes. */
export function Shimmer({ shape }: { shape: Shape }) {
  const isStill = useReducedMotion();
  return <Part shape={shape} round={isStill ? null : duration.shimmer + stagger * lastTurn(shape)} />;
}

/** `round` is the time in milliseconds until all turns have passed and the first starts again; null for no motion. */
function Part({ shape, round }: { shape: Shape; round: number | null }) {
  const { parts, turn = 0, ...style } = shape;
  return parts ? (
    <View aria-hidden style={style}>
      {parts.map((part, index) => (
        <Part key={index} shape={part} round={round} />
      ))}
    </View>
  ) : (
    <View aria-hidden style={[styles.box, style]}>
      {round !== null && <Sweep round={round} delay={stagger * turn} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...defaultSize, borderRadius: 4, overflow: 'hidden', backgroundColor: '#e6eaef' },
});
