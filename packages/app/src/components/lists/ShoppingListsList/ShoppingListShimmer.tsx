import { Separator } from '~/components/kit/Separator/Separator';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { space } from '~/theme/tokens';

const row: Shape = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  paddingVertical: space.t7,
  parts: [
    { width: '60%', height: 30, borderRadius: 8 },
    { width: '8%', height: 30, borderRadius: 8, turn: 1 },
  ],
};

/** The placeholder for a few lists, or for the items of one. */
export const ShoppingListShimmer = () => (
  <>
    <Shimmer shape={row} />
    <Separator />
    <Shimmer shape={row} />
    <Separator />
  </>
);
