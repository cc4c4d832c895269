/*
 * Draws one product of the cart with its picture, name, menu, variant, price, stepper and similar
 * products. The item comes from the list, while useProductCartItem supplies the handlers that
 * change its quantity or variant and the discount for ClubSaving. The row doesn't change the item
 * itself; a new quantity or variant reaches it as a new item from the cart.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddToCartButton } from '~/components/cart/AddToCartButton/AddToCartButton';
import { stepsOf } from '~/rules/steps';
import { CardRow, type CardRowProps } from '~/components/kit/Card/CardRow';
import { ClubSaving } from '~/components/product/ClubSaving/ClubSaving';
import { ProductImage } from '~/components/product/ProductImage/ProductImage';
import { SpecialProductTip } from '~/components/product/SpecialProductTip/SpecialProductTip';
import { Text } from '~/components/kit/Text/Text';
import { VariantSelect } from '~/components/product/VariantSelect/VariantSelect';
import { lineTotal } from '~/rules/cartTotals';
import type { CartItem } from '~/rules/product';
import { useProductCartItem } from '~/contexts/cart/useProductCartItem';
import { restOfRow } from '~/theme/restOfRow';
import { space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { metrics } from '~/platform/metrics';
import { Similar } from '../Similar/Similar';
import { RowMenu } from './RowMenu';

type CartItemRowProps = CardRowProps & { item: CartItem };

/**
 * With memo, a row is skipped when its item and both position flags are the same as before, so a
 * parent's render needn't redraw the whole cart. This relies on the item being replaced, not
 * changed in place: a mutated item would leave the old quantity and price on the screen. The hooks
 * inside can still cause a render of their own.
 */
export const CartItemRow = memo(function CartItemRow({ item, isFirst, isLast }: CartItemRowProps) {
  const { product, quantity } = item;
  // The hook is given the product, while the quantity, the price and the question of whether there
  // is a variant to choose are read from the item.
  const { onChangeQuantity, selectedVariant, onChangeVariant, discountApplied } = useProductCartItem(product);
  return (
    <CardRow
      isFirst={isFirst}
      isLast={isLast}
      role="group"
      // with a name, Android's screen reader would read nothing else of the row
      aria-label={metrics.is_android ? undefined : product.name}
      style={isFirst && styles.first}
    >
      <View style={styles.product}>
        <View>
          <ProductImage imageUrl={product.image} size={65} missingSize={42} />
          <View style={styles.tip}>
            <SpecialProductTip product={product} size="sm" />
          </View>
        </View>
        <View style={styles.details}>
          <View style={styles.line}>
            <Text raw flex={1} fontSize="md" fontWeight="500">
              {product.name}
            </Text>
            <View style={styles.menu}>
              <RowMenu item={item} />
            </View>
          </View>
          <View style={[styles.line, styles.money]}>
            {item.variant && (
              <VariantSelect
                product={product}
                selectedVariant={selectedVariant}
                onChangeVariant={onChangeVariant}
              />
            )}
            <View style={styles.gap} />
            <ClubSaving item={item} amount={discountApplied} />
            <Text raw fontSize="lg" fontWeight="700" flexShrink={0}>
              {currency(lineTotal(item))}
            </Text>
          </View>
          <View style={styles.stepper}>
            <AddToCartButton
              {...stepsOf(product)}
              about={product.name}
              initialQuantity={quantity}
              onChange={onChangeQuantity}
            />
          </View>
        </View>
      </View>
      <Similar item={item} />
    </CardRow>
  );
});

/**
 * Some of these values depend on each other. The tip lies outside the flow and sticks out of the
 * picture by 6 at the top and 8 at the right, and the menu's negative margins keep its touch area
 * from making the line taller. The empty gap takes the free width, which pushes the saving and the
 * price to the right even without a variant. The stepper is 136 wide but shrinks with a narrower
 * column.
 */
const styles = StyleSheet.create({
  first: { marginTop: space.t3 },
  product: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.t4 },
  tip: { position: 'absolute', top: -6, right: -8 },
  /** Large text moves the details below the picture. */
  details: restOfRow(150),
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: space.t2 },
  menu: { marginVertical: -space.t1, marginRight: -10 },
  money: { alignItems: 'center', minHeight: 28, marginTop: space.t1 },
  gap: { flex: 1 },
  stepper: { width: 136, maxWidth: '100%', marginTop: space.t2, alignSelf: 'flex-end' },
});
