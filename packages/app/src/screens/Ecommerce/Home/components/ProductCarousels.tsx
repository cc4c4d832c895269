/*
 * Lists the store's carousels below one another. The state of the query decides what is drawn:
 * placeholders while it loads, a button to try again if it has failed, otherwise one block for
 * each carousel. A boundary around each block keeps a failure in one from taking the others away.
 */
import { memo } from 'react';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { BlockBoundary } from '~/components/home/BlockBoundary';
import { Container } from '~/components/kit/Container/Container';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { ProductCardShimmer } from '~/components/product/ProductList/ProductCardShimmer';
import { cardsInView, ProductsCarousel } from '~/components/product/ProductsCarousel/ProductsCarousel';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { openable } from '~/contexts/actionLink/actionTarget';
import { useStoreBlock } from '~/contexts/selection/useStoreBlock';
import {
  useEcommerceProductCarouselsQuery,
  type StoreCarousel,
} from '~/graphql/catalogue/ecommerceProductCarousels';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import { useHome } from '../HomeProvider';

/** How many carousels a phone shows before the customer scrolls. */
const firstCarousels = 2;

/** The store's carousels of products and combos. */
export const ProductCarousels = memo(function ProductCarousels() {
  // With this policy, a cached answer can be shown at once while a fresh one is fetched.
  const { store, isLoading, tryAgain } = useStoreBlock(
    useEcommerceProductCarouselsQuery,
    'cache-and-network',
  );
  const { refresh } = useHome();
  if (isLoading) return placeholders.map((place) => <CarouselShimmer key={place} />);
  // other blocks have probably failed for the same reason, so the button loads them all
  if (tryAgain) return <TryAgain onPress={refresh} />;
  // The index in the key keeps two carousels of the same name apart. The store's id mounts them
  // anew when the store changes, so nothing of the former store's blocks, such as a failure, is
  // carried over.
  return store?.carousels?.map((carousel, index) => (
    <Container key={`${carousel.name}-${index}-${store.id}`} mt="t3">
      <BlockBoundary>
        <StoreProducts carousel={carousel} isFirst={index < firstCarousels} />
      </BlockBoundary>
    </Container>
  ));
});

type StoreProductsProps = { carousel: StoreCarousel; isFirst: boolean };

/**
 * A carousel with an `imageUrl` is drawn as a combo: its cards are the `comboItems`, and the
 * picture, name and price go along with them. Without a picture the cards are the `products`, and
 * `combo` stays undefined. Missing lists become empty ones.
 */
const StoreProducts = memo(function StoreProducts({ carousel, isFirst }: StoreProductsProps) {
  const { products, comboItems, imageUrl, aggregatePrice } = carousel;
  const action = openable(carousel.action);
  const name = carousel.name ?? '';
  return (
    <ProductsCarousel
      title={name}
      products={(imageUrl ? comboItems : products) ?? []}
      combo={imageUrl ? { image: imageUrl, name, aggregatePrice, comboItems, action } : undefined}
      seeMoreAction={action}
      paddingHorizontal="t4"
      isFirst={isFirst}
    />
  );
});

/**
 * Three shimmers with ten cards each. Both arrays stand outside the components, so they remain the
 * same objects from one render to the next.
 */
const placeholders = [0, 1, 2];
const cards = Array.from({ length: 10 }, (_, index) => index);

/**
 * Takes the number of cards in view from the same `cardsInView` that belongs to the real carousel,
 * to keep the placeholders in step with it at each breakpoint.
 */
function CarouselShimmer() {
  const slidesPerView = useBreakpointValue(cardsInView);
  return (
    <Container mt="t3">
      <Container px="t4">
        <Shimmer
          shape={{
            height: 44,
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'space-between',
            parts: [
              { width: 140, height: 24 },
              { width: 60, height: 12 },
            ],
          }}
        />
      </Container>
      <Carousel
        data={cards}
        keyExtractor={String}
        renderItem={() => <ProductCardShimmer width="100%" />}
        slidesPerView={slidesPerView}
        paddingHorizontal="t4"
      />
    </Container>
  );
}
