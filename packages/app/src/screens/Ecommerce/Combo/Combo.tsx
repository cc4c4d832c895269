/*
 * Shows one combo with its price, its products and a button that adds it to the cart.
 * ComboProvider supplies the state, and the screen, the header and ComboItems each read it through
 * useCombo. As long as there is no data, withoutCombo fills the screen instead.
 */
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { CartGap } from '~/components/cart/FloatCart/CartGap';
import { FloatCart } from '~/components/cart/FloatCart/FloatCart';
import { ProductPrice } from '~/components/product/ProductPrice/ProductPrice';
import { Screen } from '~/components/frame/Screen/Screen';
import { Showcase } from '~/components/product/Showcase/Showcase';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { Text } from '~/components/kit/Text/Text';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { MissingStore } from '~/components/store/MissingPlace/MissingStore';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { translate } from '~/i18n/translate';
import { ComboItems } from './ComboItems';
import { ComboProvider, useCombo } from './ComboProvider';

/**
 * The provider has to stand outside ComboScreen, because ComboScreen itself already calls
 * useCombo.
 */
export const Combo = () => (
  <ComboProvider>
    <ComboScreen />
  </ComboProvider>
);

function ComboScreen() {
  // Everything else that useCombo returns is passed on to WhenLoaded as props, so a new field in
  // that context ends up there too.
  const { hasStore, data, ...state } = useCombo();
  const { isLoggedIn } = useConsumer();

  // Runs only without data. The store is checked first, so that a customer without one sees
  // neither the spinner nor NotFound. NotFound is the child of WhenLoaded, with the spinner as its
  // placeholder.
  function withoutCombo() {
    if (!hasStore) return <MissingStore />;
    return (
      <Container flex={1} alignItems="center" justifyContent="center" gap="t4">
        <WhenLoaded {...state} placeholder={<Spinner size="large" />}>
          <NotFound />
        </WhenLoaded>
      </Container>
    );
  }

  // Scrolling depends on the data: without it the screen holds just one message or spinner,
  // centred by a container with flex 1. The floating cart is left out for customers who aren't
  // logged in.
  return (
    <Screen
      bgStatusBar="backgroundDefault"
      isWide
      noScroll={!data}
      ScrollViewProps={{
        contentContainerStyle: { padding: 0 },
      }}
      Footer={isLoggedIn && <FloatCart distanceToBottom={10} />}
    >
      {data ? (
        <>
          <ComboHeader />
          <ComboItems />
          <CartGap />
        </>
      ) : (
        withoutCombo()
      )}
    </Screen>
  );
}

const NotFound = () => (
  <>
    <AwesomeIcon icon="triangle-exclamation" size="5xl" color="gray.600" />
    <Text role="status" fontSize="lg" textAlign="center">
      screen.combo.not_found
    </Text>
  </>
);

/**
 * ComboScreen renders this only when there is data; the optional chaining and the price of 0
 * satisfy the type, which doesn't know that. While addingToCart is set, the button shows that it
 * is loading.
 */
function ComboHeader() {
  const { data, onAddToCart, addingToCart } = useCombo();
  return (
    <Showcase
      imageUrl={data?.imageUrl}
      name={data?.name}
      commonNote="screen.combo.common_info"
      description={data?.description}
      descriptionTitle="screen.combo.additional_info"
      descriptionTestID={translate('screen.combo.additional_info')}
    >
      <ProductPrice
        price={data?.aggregatePrice ?? 0}
        priceProps={{ fontSize: '4xl', letterSpacing: '-0.8px' }}
        mb="t4"
      />
      <Button
        size="lg"
        testID={translate('screen.combo.add_to_cart')}
        loading={addingToCart}
        onPress={onAddToCart}
        mb="t4"
      >
        screen.combo.add_to_cart
      </Button>
    </Showcase>
  );
}
