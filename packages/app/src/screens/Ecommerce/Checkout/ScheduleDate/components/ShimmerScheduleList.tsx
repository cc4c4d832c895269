/*
 * Draws the placeholder for the schedule list: one full-width block, then five rows of the same
 * day shape, each with a small block and three bars.
 */
import { Card } from '~/components/kit/Card/Card';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { space } from '~/theme/tokens';

const bar: Shape = { width: '100%', height: 44, borderRadius: 22, turn: 1 };

const day: Shape = {
  flexDirection: 'row',
  parts: [
    { width: 40, height: 32, marginRight: 60 },
    { flex: 1, gap: space.t2, parts: [bar, bar, bar] },
  ],
};

export const ShimmerScheduleList = () => (
  <Card>
    <Shimmer shape={{ gap: space.t7, parts: [{ width: '100%', height: 50 }, day, day, day, day, day] }} />
  </Card>
);
