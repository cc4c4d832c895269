/*
 * Placeholder for the payment step, with a heading bar, a small card and a list.
 */
import { Card } from '~/components/kit/Card/Card';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { ShimmerList } from '~/components/kit/ShimmerList/ShimmerList';

/**
 * Describes a shimmer shape with a single centred bar of the given size.
 */
const bar = (width: number, height: number) => ({
  alignItems: 'center' as const,
  parts: [{ width, height }],
});

export const ShimmerPaymentMethod = () => (
  <>
    <Shimmer shape={bar(220, 22)} />
    <Card p="t2">
      <Shimmer shape={bar(240, 40)} />
    </Card>
    <Card>
      <ShimmerList />
    </Card>
  </>
);
