/*
 * Draws grey shapes in two cards that roughly follow the active order's card and a row of the
 * list.
 */
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { space } from '~/theme/tokens';

/**
 * The bars take 170 of the card's fixed height of 250, and the gaps and padding share the rest.
 */
const active: Shape = {
  gap: space.t3,
  parts: [
    { width: '60%', height: 50 },
    { width: '60%', height: 50 },
    { width: '100%', height: 70 },
  ],
};

/**
 * A shape with `parts` only lays out those inside it. The radius of 25 is half of 50, which makes
 * the last part a circle.
 */
const row: Shape = {
  gap: space.t3,
  parts: [
    {
      flexDirection: 'row',
      justifyContent: 'space-between',
      parts: [
        { width: '30%', height: 20 },
        { width: '20%', height: 20 },
      ],
    },
    { width: '60%', height: 40 },
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      parts: [
        { width: '30%', height: 20 },
        { width: 50, height: 50, borderRadius: 25 },
      ],
    },
  ],
};

/** The placeholder while the first orders load. */
export const OrdersShimmer = () => (
  <Container gap="t3">
    <Card height={250}>
      <Shimmer shape={active} />
    </Card>
    <Card>
      <Shimmer shape={row} />
    </Card>
  </Container>
);
