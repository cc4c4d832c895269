import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { duration } from '~/theme/tokens';
import { Sweep } from './Sweep';

/** A box of a placeholder, or a group that only lays out its parts. */
export type Shape = ViewStyle & {
  parts?: readonly Shape[];
  /** Its light starts 400 ms after that of the turn before; when all have passed, the first starts again. */
  turn?: number;
};

const stagger = 400;

/** The size of a box that is given none: a short line of text. */
export const defaultSize = { width: 180, height: 16 } as const;

const lastTurn = ({ turn = 0, parts = [] }: Shape): number => Math.max(turn, ...parts.map(lastTurn));

/** What stands in for something that is still loading, described by its boxes: light passes over them. */
export function Shimmer({ shape }: { shape: Shape }) {
  const isStill = useReducedMotion();
  return <Part shape={shape} round={isStill ? null : duration.shimmer + stagger * lastTurn(shape)} />;
}

/** `round` is the time in milliseconds until the first turn comes again; null where nothing moves. */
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
