import { memo } from 'react';
import { Container } from '~/components/kit/Container/Container';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import type { Length } from '~/theme/styleProps';
import { radius, shadows } from '~/theme/tokens';

/**
 * The combo card and the storefront's carousel use this height too, so a change here also moves
 * them.
 */
export const cardHeight = 224;

/**
 * Heights and margins add up to 132 + 20 + 28 + 28 = 208, within the card's 224.
 */
const card: Shape = {
  alignItems: 'center',
  parts: [
    { width: 90, height: 80, borderRadius: 8, marginTop: 18, marginBottom: 34 },
    { width: 110, height: 12, marginBottom: 8, turn: 1 },
    { width: 80, height: 12, marginBottom: 16, turn: 1 },
    { width: 40, height: 12, marginBottom: 16, turn: 1 },
  ],
};

/** The placeholder of a product card, in the card's size. */
export const ProductCardShimmer = memo(function ProductCardShimmer({ width = '140px' }: { width?: Length }) {
  return (
    <Container
      width={width}
      minHeight={cardHeight}
      bg="white"
      borderRadius={radius.control}
      style={shadows.card}
    >
      <Shimmer shape={card} />
    </Container>
  );
});
