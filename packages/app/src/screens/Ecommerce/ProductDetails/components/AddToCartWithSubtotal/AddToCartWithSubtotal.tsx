/*
 * Draws the stepper and, once the product is in the cart, the subtotal beside or below it. Both
 * read the same cart item from the product's context: a press calls onQuantityChange, and the new
 * quantity comes back through that context to set the widths. At zero the stepper fills the row
 * and the subtotal has no width, so adding the first unit slides one open as the other narrows.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AddToCartButton } from '~/components/cart/AddToCartButton/AddToCartButton';
import { lineTotal } from '~/rules/cartTotals';
import { stepsOf } from '~/rules/steps';
import { ClubSaving } from '~/components/product/ClubSaving/ClubSaving';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { cubicBezier, MovingView } from '~/platform/MovingView';
import { useTheme } from '~/theme/ThemeContext';
import { duration, radius, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { useProductDetails } from '../../ProductDetailsProvider';

/** The stepper for the product's quantity in the cart, with the subtotal beside it. */
export function AddToCartWithSubtotal() {
  const { product, cartItem, onQuantityChange } = useProductDetails();
  const isStill = useReducedMotion();
  // large text leaves no room for both in one row
  const isStacked = useTheme().fontSizes.md * useWindowDimensions().fontScale > 24;
  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (!product) return null;

  const quantity = cartItem?.quantity ?? 0;
  // Stacked parts each get a full line, others share the row 40 to 60. If the md size were 16, a
  // font scale of 1.6 would give 25.6, which is over 24, and stack them.
  const [stepperWidth, subtotalWidth] = isStacked ? (['100%', '100%'] as const) : (['40%', '60%'] as const);
  // Both views share this transition so that their edges move together. With reduced motion it
  // lasts 0ms, and the widths jump to their end values.
  const moving = {
    transitionProperty: 'width',
    transitionDuration: `${isStill ? 0 : duration.open}ms`,
    transitionTimingFunction: cubicBezier(0.8, 0.17, 0.15, 0.69),
  } as const;
  return (
    <View style={[styles.row, isStacked && styles.stacked]}>
      <MovingView
        style={[
          moving,
          Boolean(product.initialWeight) && styles.weight,
          { width: quantity ? stepperWidth : '100%' },
        ]}
      >
        <AddToCartButton
          {...stepsOf(product)}
          initialQuantity={quantity}
          addButtonSize="48px"
          isAddWithSubtotal
          onChange={onQuantityChange}
        />
      </MovingView>
      <MovingView style={[moving, styles.subtotal, { width: quantity ? subtotalWidth : 0 }]}>
        {quantity > 0 && <Subtotal {...(isStacked ? { mt: 't2' } : { ml: 't2' })} />}
      </MovingView>
    </View>
  );
}

function Subtotal(props: ContainerProps) {
  const { cartItem, discountApplied } = useProductDetails();
  // Also narrows the type, as lineTotal and ClubSaving below are given the item itself.
  if (!cartItem) return null;
  return (
    <Container {...props} bg="gray.200" style={styles.box}>
      <ClubSaving item={cartItem} amount={discountApplied} />
      <Text fontSize="md" numberOfLines={1}>
        screen.product_details.subtotal_label
      </Text>
      <Text raw fontSize="md" fontWeight="700" textAlign="center">
        {currency(lineTotal(cartItem))}
      </Text>
    </Container>
  );
}

/**
 * In a row 340 wide, 40% is 136, so a product with an initial weight has its stepper raised to
 * 156. The subtotal's 60% is 204, and flexShrink lets it give up the 20 that no longer fit. Its
 * hidden overflow clips the box while the width is still growing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: space['t7/2'] },
  stacked: { flexDirection: 'column' },
  /** Room for "12,25kg" between the buttons. */
  weight: { minWidth: 156 },
  subtotal: { flexShrink: 1, overflow: 'hidden' },
  box: {
    flexGrow: 1,
    minHeight: 48,
    // large text wraps into a second line
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: space['t3/2'],
    borderRadius: radius.control,
  },
});
