/*
 * Draws one row of a shopping list: a product to tick, with its picture, name and price, and a
 * menu. Ticks and deletions go to the parent, which owns the list, while adding to the cart is
 * handled here through useAddItemToCart. A ticked row gets a pale picture, a struck-through name
 * and a grey price in normal weight.
 */
import { StyleSheet, View } from 'react-native';
import { DropdownButton } from '~/components/kit/DropdownButton/DropdownButton';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { TickRow } from '~/components/lists/TickRow';
import { ProductImage } from '~/components/product/ProductImage/ProductImage';
import { ProductPrice } from '~/components/product/ProductPrice/ProductPrice';
import { cardPrices } from '~/rules/cardPrices';
import { defaultVariant } from '~/rules/productOffers';
import { space } from '~/theme/tokens';
import { useAddItemToCart } from './useAddItemToCart';
import type { ListedProduct } from './useShoppingListDetails';

interface ShoppingListDetailsItemProps {
  /**
   * Its checked value already includes a tick that the gateway hasn't saved yet.
   */
  item: ListedProduct;
  /**
   * Used only for a test ID. It shifts when a row above is deleted, whereas modelId stays with the
   * product.
   */
  index: number;
  /**
   * Passes no new value, because the hook works it out from the latest tick. A second press before
   * the next render would otherwise repeat the first.
   */
  onToggle: () => void;
  /**
   * The hook hides the row before the gateway answers, and loads the list again if the deletion
   * fails.
   */
  onDelete: () => void;
}

/** A product on a shopping list. Customers tick it when they have put it into their trolley. */
export function ShoppingListDetailsItem({ item, index, onToggle, onDelete }: ShoppingListDetailsItemProps) {
  const { product, checked } = item;
  // The returned function reports success, a passed limit or a failed request by itself, so the
  // menu needn't handle its result.
  const addItemToCart = useAddItemToCart(product);
  return (
    <View style={styles.row}>
      <Separator />
      <TickRow
        name={product.name}
        isChecked={checked}
        onToggle={onToggle}
        picture={
          <View style={checked && styles.pale}>
            <ProductImage imageUrl={product.image} size={65} missingSize={42} />
          </View>
        }
        controlAfter={
          <View style={styles.menu}>
            <DropdownButton
              about={product.name}
              menuOptions={[
                { label: 'screen.shopping_list_details.actions.add_to_cart', onClick: addItemToCart },
                {
                  label: 'screen.shopping_list_details.actions.delete',
                  onClick: onDelete,
                  needsLook: 'around',
                },
              ]}
            />
          </View>
        }
        minHeight={84}
        testID={`select-${index}`}
        rowTestID={`listItem${item.modelId}`}
      >
        <Text raw color="gray.600" numberOfLines={2} textDecoration={checked ? 'line-through' : undefined}>
          {product.name}
        </Text>
        <ProductPrice
          {...cardPrices(product, defaultVariant(product)?.percentage)}
          priceProps={checked ? { fontWeight: '400', color: 'gray.600' } : undefined}
          weightableTag={{ isWeightable: Boolean(product.incrementalWeight) }}
          withDiscountProps={{ fontSize: 'sm' }}
          style={styles.price}
        />
      </TickRow>
    </View>
  );
}

/**
 * The negative margin moves the menu button into the row's side padding, closer to the edge.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: space.t4 },
  pale: { opacity: 0.45 },
  menu: { marginRight: -space.t2 },
  price: { justifyContent: 'flex-end', marginTop: space['t1/2'] },
});
