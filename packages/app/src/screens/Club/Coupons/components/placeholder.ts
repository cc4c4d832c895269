/*
 * Sketches four coupon cards for `Shimmer` in the layout of `CouponCard`: a badge with two lines,
 * a divider, then two more lines. The numbers 0 to 3 become the `turn` of each card.
 */
import type { Shape } from '~/components/kit/Shimmer/Shimmer';
import { radius, space } from '~/theme/tokens';

const line = (width: number, turn: number): Shape => ({ width, height: 14, turn });

/**
 * The circle of 48 has the size of `CouponBadge`; keep them equal, so that the badge doesn't
 * change size when coupons arrive.
 */
const ticket = (turn: number): Shape => ({
  padding: space.t4,
  gap: space.t4,
  borderRadius: radius.panel,
  backgroundColor: '#fff',
  parts: [
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: space.t3,
      parts: [
        { width: 48, height: 48, borderRadius: radius.full, turn },
        { gap: space.t2, parts: [line(170, turn), line(200, turn)] },
      ],
    },
    { width: '100%', height: 1 },
    { gap: space.t2, parts: [line(170, turn), line(170, turn)] },
  ],
});

/** The placeholder for the first coupons. */
export const couponsPlaceholder: Shape = {
  gap: space.t4,
  padding: space.t4,
  parts: [0, 1, 2, 3].map(ticket),
};
