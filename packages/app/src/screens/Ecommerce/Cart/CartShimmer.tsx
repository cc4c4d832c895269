/*
 * Draws the placeholder that NoItems shows while the cart loads.
 */
import { Card } from '~/components/kit/Card/Card';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { space } from '~/theme/tokens';

/**
 * The blocks of one row share a turn, and the rows get 0, 1 and 2. The widths 65 and 136 are those
 * of the picture and the stepper in CartItemRow, so change them together.
 */
const row = (turn: number): Shape => ({
  flexDirection: 'row',
  gap: space.t4,
  height: 138,
  parts: [
    { width: 65, height: 65, turn },
    {
      flex: 1,
      alignItems: 'flex-end',
      gap: space.t2,
      parts: [
        { width: '100%', height: 20, turn },
        { width: 80, height: 24, turn },
        { width: 136, height: 32, borderRadius: 8, turn },
      ],
    },
  ],
});

/** Three rows as high as those of a cart. */
export const CartShimmer = () => (
  <Card mt="t3">
    <Shimmer shape={{ gap: space.t4, parts: [row(0), row(1), row(2)] }} />
  </Card>
);
