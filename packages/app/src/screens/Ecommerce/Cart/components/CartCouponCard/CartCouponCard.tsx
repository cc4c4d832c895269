/*
 * Shows the cart's coupon in the list's footer, with what it brings the customer. The card changes
 * nothing itself: a press on the code or its placeholder opens the coupon sheet through the
 * screen's context, and the new coupon comes back through the cart's data.
 */
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useCart } from '~/contexts/cart/CartProvider';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, touchSize } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { useCartScreen } from '../../context';

export function CartCouponCard() {
  const styles = useStyles();
  const { cartData } = useCart();
  const { onOpenCouponSheet } = useCartScreen();
  // Without a cart the empty object leaves all three undefined, so the card shows its placeholder
  // and no gains. The two gains are independent: a coupon with free shipping and a discount of 0
  // shows just the shipping line, as 0 is falsy.
  const { coupon, couponDiscountValue, freeShippingCoupon } = cartData ?? {};
  return (
    <Card mt="t3">
      <Container flexDirection="row" alignItems="center" gap="t4">
        <Text fontSize="md" fontWeight="600">
          screen.cart.coupon
        </Text>
        <Touchable
          accessibilityLabel={coupon || 'screen.cart.coupon_placeholder'}
          aria-haspopup="dialog"
          testID="coupon"
          onPress={onOpenCouponSheet}
          style={styles.code}
        >
          {coupon ? (
            <Text raw fontWeight="600">
              {coupon}
            </Text>
          ) : (
            <Text fontStyle="italic">screen.cart.coupon_placeholder</Text>
          )}
        </Touchable>
      </Container>
      {coupon && couponDiscountValue ? (
        <Text {...gain} i18nProps={{ amount: currency(couponDiscountValue) }}>
          screen.cart.discount_amount
        </Text>
      ) : null}
      {freeShippingCoupon ? <Text {...gain}>screen.cart.free_shipping</Text> : null}
    </Card>
  );
}

/**
 * Shared by both lines of gain so that they look alike. The constant type keeps 'right' and the
 * others as literals, which the props of Text can accept where a plain string might be too wide.
 */
const gain = { color: 'gray.600', textAlign: 'right', mt: 't2' } as const;

const useStyles = makeStyles(({ colors }) => ({
  code: {
    flex: 1,
    minHeight: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.control,
    borderColor: colors.gray[600],
  },
}));
