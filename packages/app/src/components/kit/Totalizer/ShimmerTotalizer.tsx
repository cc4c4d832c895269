/*
 * Holds the place of a block of amounts until it is ready. Two row shapes are built once, when the
 * module loads, and shared by every placeholder: smaller rows for the lines, then a separator and
 * one larger row for the total.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { space } from '~/theme/tokens';
import { Separator } from '../Separator/Separator';
import { Shimmer, type Shape } from '../Shimmer/Shimmer';

type Bar = { width: number; height: number };

const line = (label: Bar, value: Bar, lineHeight: number, marginTop: number): Shape => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  minHeight: lineHeight,
  marginTop,
  marginBottom: space.t2,
  parts: [label, { ...value, turn: 1 }],
});

const subtotal = line({ width: 100, height: 15 }, { width: 70, height: 15 }, 18, space.t0);
const total = line({ width: 120, height: 20 }, { width: 80, height: 20 }, 21, space.t4);

const ShimmerSubtotals = ({ isSubTotal }: { isSubTotal?: boolean }) => (
  <Shimmer shape={isSubTotal ? subtotal : total} />
);

interface ShimmerTotalizerProps {
  /**
   * True shows the children; the placeholder appears while this is false.
   */
  visible: boolean;
  /** How many lines showed before they were loaded again, so that nothing below them moves. */
  lineCount?: number;
  children: ReactNode;
}

/**
 * A missing `lineCount` gives three rows, but 0 is kept and gives none.
 */
export const ShimmerTotalizer = ({ visible, lineCount = 3, children }: ShimmerTotalizerProps) =>
  visible ? (
    children
  ) : (
    <View>
      {Array.from({ length: lineCount }, (_, index) => (
        <ShimmerSubtotals key={index} isSubTotal />
      ))}
      <Separator />
      <ShimmerSubtotals />
    </View>
  );
