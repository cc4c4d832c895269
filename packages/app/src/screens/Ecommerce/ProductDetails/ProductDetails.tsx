/*
 * Shows the page of one product, with the floating cart as its footer. The id from the route goes
 * to ProductDetailsProvider, which loads the product, and the components below read the result
 * from its context. ProductDetails must therefore stay inside the provider, and picks what to draw
 * from the product, the loading state and the kind of failure.
 */
import { memo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Container } from '~/components/kit/Container/Container';
import { CartGap } from '~/components/cart/FloatCart/CartGap';
import { FloatCart } from '~/components/cart/FloatCart/FloatCart';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { ProductsCarousel } from '~/components/product/ProductsCarousel/ProductsCarousel';
import { Screen } from '~/components/frame/Screen/Screen';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { useNavigator } from '~/navigation/useNavigator';
import { ProductShowcase } from './components/ProductShowcase/ProductShowcase';
import { ProductDetailsProvider, useProductDetails } from './ProductDetailsProvider';

/** A similar product opens in the same screen. The key makes sure that it starts without the first one's choices. */
export function ProductDetailsScreen() {
  const { params } = useNavigator<'product_details'>();
  // Without an id in the route the provider still mounts, and asks for an empty id.
  const id = params?.id ?? '';
  return (
    <ProductDetailsProvider key={id} id={id}>
      <ProductDetails />
    </ProductDetailsProvider>
  );
}

function ProductDetails() {
  const { product, isSoldHere, loading, tryAgain } = useProductDetails();
  const { bottom } = useSafeAreaInsets();

  function content() {
    // A product that is there wins over loading and errors. The query also asks the network when
    // the cache has an answer, so a reload doesn't replace the page with a spinner.
    if (product) {
      return (
        <>
          <ProductShowcase />
          <SimilarProducts product={product} />
          <CartGap />
        </>
      );
    }
    // isSoldHere turns false only for a "not found" error. It is true while there is no error, so
    // it says nothing about success, and other failures fall through to the retry below.
    if (!loading && !isSoldHere) return <NegativeScreen bg={null} title="screen.product_details.not_sold" />;
    if (!loading) return <TryAgain onPress={tryAgain} />;
    return (
      <Container flex={1} justifyContent="center">
        <Spinner size="large" />
      </Container>
    );
  }

  return (
    <Screen
      wrapSafeArea={false}
      bgStatusBar="white"
      isWide
      noScroll={!product}
      noScrollContentPadding="t0"
      ScrollViewProps={{
        showsVerticalScrollIndicator: false,
        contentContainerStyle: { padding: 0 },
      }}
      Footer={<FloatCart distanceToBottom={10 + bottom} />}
    >
      {content()}
    </Screen>
  );
}

type Details = NonNullable<ReturnType<typeof useProductDetails>['product']>;

/** Memoized, so that a press on the stepper doesn't redraw the similar products. */
const SimilarProducts = memo(function SimilarProducts({ product }: { product: Details }) {
  // A missing list is treated like an empty one, so the title never stands above an empty
  // carousel. The memo around this component holds only while the product remains the same object.
  const similar = product.similarProducts ?? [];
  if (!similar.length) return null;
  const { departmentId } = product;
  return (
    <ProductsCarousel
      mt="t3"
      minHeight={370}
      paddingHorizontal="t4"
      title="screen.product_details.similar_products"
      products={similar}
      seeMoreAction={departmentId ? { __typename: 'ActionViewDepartment', departmentId } : null}
    />
  );
});
