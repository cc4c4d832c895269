/*
 * Floats a bar over a screen with the cart's subtotal and item count, and opens the cart on a
 * press. `useShownCart` decides which cart is drawn: the current one, or for one slide's duration
 * the last one, so that the bar still has numbers while it leaves. `isLeaving` then adds the
 * `below` style, and `moving` animates both the entrance and the exit. Once the timer has cleared
 * the last cart, nothing is drawn.
 */
import { useEffect, useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { useCart } from '~/contexts/cart/CartProvider';
import { useNavigator } from '~/navigation/useNavigator';
import { useIsCramped } from '~/hooks/useIsCramped';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { translate } from '~/i18n/translate';
import { MovingView } from '~/platform/MovingView';
import { makeStyles } from '~/theme/ThemeContext';
import { column } from '~/theme/column';
import { duration, radius, shadows, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';

interface FloatCartProps {
  /** Pixels between the bar and the screen's bottom. */
  distanceToBottom?: number;
}

/** Returns the cart while it has products. After that it returns the last one until the bar has slid out. */
function useShownCart() {
  const { cartData, hasProductsInCart } = useCart();
  const cart = hasProductsInCart ? cartData : undefined;
  const [last, setLast] = useState(cart);
  // Setting state while rendering makes React render again at once with the new value. The
  // comparison ends this after one round, because `last` then equals `cart`.
  if (cart && cart !== last) setLast(cart);

  // True only between the loss of the products and the end of the timer. A cart that was empty
  // from the start has no `last`, so no exit is played for it.
  const isLeaving = Boolean(last && !cart);
  // If products return before the timer fires, `isLeaving` turns false and the cleanup cancels the
  // timer. Without that, it would clear `last` while the bar is in use.
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => setLast(undefined), duration.slide);
    return () => clearTimeout(timer);
  }, [isLeaving]);
  return { cart: cart ?? last, isLeaving };
}

/** A bar over the shop's screens with the cart's subtotal and number of items. A press opens the cart. */
export function FloatCart({ distanceToBottom = 15 }: FloatCartProps) {
  const styles = useBarStyles();
  const isStill = useReducedMotion();
  const isCramped = useIsCramped();
  const { navigate } = useNavigator();
  const { cart, isLeaving } = useShownCart();
  // This return must stay below the hooks, which have to run in the same order on every render.
  if (!cart) return null;

  const sum = currency(cart.subTotal);
  // Only exactly 1 takes the singular.
  const items = translate(`screen.home.${cart.quantityOfItems === 1 ? 'item' : 'items'}`);
  const count = `${cart.quantityOfItems} ${items}`;
  return (
    <MovingView style={[styles.place, { bottom: distanceToBottom }, isLeaving && below, !isStill && moving]}>
      <Touchable
        role="link"
        hitSlop={0}
        accessibilityLabel={`${translate('screen.cart.title')}: ${sum}, ${count}`}
        testID="floatCart"
        onPress={() => navigate('cart')}
        style={styles.bar}
      >
        <AwesomeIcon icon="shopping-cart" size={20} color="client.secondary.color" />
        <Text raw fontSize="lg" fontWeight="500" color="client.secondary.color">
          {sum}
        </Text>
        <View style={styles.count}>
          {!isCramped && (
            <Text raw fontWeight="500" color="client.secondary.color">
              {count}
            </Text>
          )}
          <AwesomeIcon icon="chevron-right" size={14} color="client.secondary.color" />
        </View>
      </Touchable>
    </MovingView>
  );
}

/**
 * The bar is still mounted while it leaves, so `pointerEvents` keeps it from taking presses meant
 * for the screen behind it. The offset of 20 matches the start of the entrance, so it leaves the
 * way it came.
 */
const below = { pointerEvents: 'none', opacity: 0, transform: [{ translateY: 20 }] } as const;

/**
 * The keyframes play when the bar mounts. The transition covers the exit, when `below` changes
 * opacity and position. With reduced motion this style is left out and the bar jumps to `below` at
 * once, though it stays mounted until the timer ends.
 */
const moving: ComponentProps<typeof MovingView>['style'] = {
  animationName: {
    from: { opacity: 0, transform: 'translateY(20px)' },
    to: { opacity: 1, transform: 'translateY(0px)' },
  },
  animationDuration: `${duration.slide}ms`,
  transitionProperty: ['opacity', 'transform'],
  transitionDuration: `${duration.slide}ms`,
};

const useBarStyles = makeStyles(({ colors }) => ({
  place: { position: 'absolute', left: space.t4, right: space.t4 },
  bar: {
    ...shadows.floating,
    ...column,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.t2,
    minHeight: 50,
    paddingHorizontal: space.t4,
    borderRadius: radius.control,
    backgroundColor: colors.client.secondary.backgroundColor,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: space.t2 },
}));
