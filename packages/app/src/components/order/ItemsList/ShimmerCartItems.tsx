/*
 * Swaps a list's content for three grey rows until it is ready. The shape follows the layout of
 * `Item`, so that the card changes little when the real rows arrive.
 */
import type { ReactNode } from 'react';
import { Separator } from '~/components/kit/Separator/Separator';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { space } from '~/theme/tokens';

const bar = (width: number | `${number}%`, height: number): Shape => ({ width, height, turn: 1 });

/**
 * The 65 square and the vertical padding match the picture and the row in `Item`, so a change
 * there belongs here too. The two bars of 48% leave a gap of 4% between them.
 */
const row: Shape = {
  gap: space.t2,
  paddingVertical: space.t3,
  parts: [
    {
      flexDirection: 'row',
      gap: space.t3,
      parts: [
        { width: 65, height: 65 },
        {
          flex: 1,
          justifyContent: 'space-between',
          parts: [
            bar('100%', 16),
            { flexDirection: 'row', justifyContent: 'space-between', parts: [bar(120, 30), bar(70, 30)] },
          ],
        },
      ],
    },
    { flexDirection: 'row', justifyContent: 'space-between', parts: [bar('48%', 30), bar('48%', 30)] },
  ],
};

export const ShimmerCartItem = () => (
  <>
    <Shimmer shape={row} />
    <Separator />
  </>
);

/**
 * `visible` speaks of the children: false shows the placeholders.
 */
export const ShimmerCartItems = ({ visible, children }: { visible: boolean; children: ReactNode }) =>
  visible ? (
    children
  ) : (
    <>
      <ShimmerCartItem />
      <ShimmerCartItem />
      <ShimmerCartItem />
    </>
  );
