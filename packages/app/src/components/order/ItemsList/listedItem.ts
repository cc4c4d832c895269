/*
 * Brings cart items and ordered items, which differ in their fields, into one set of texts for a
 * row. `listedItem` tells them apart by the `name` key, which only ordered items carry themselves,
 * and adds the subtotal in the same way for both.
 */
import type { ResultOf } from 'gql.tada';
import type { ORDER_DETAILS_QUERY } from '~/graphql/orders/orderDetails';
import { translate } from '~/i18n/translate';
import { lineTotal } from '~/rules/cartTotals';
import type { CartItem } from '~/rules/product';
import { quantityLabel } from '~/rules/quantity';
import { currency } from '~/utils/currency';

export type OrderItem = NonNullable<ResultOf<typeof ORDER_DETAILS_QUERY>['order']>['orderItems'][number];

const nameless = () => translate('component.items_list.product_without_name');

function orderedItem({ name, quantity, price, variant, variantDescription, product }: OrderItem) {
  const isVariable = Boolean(product?.weighable);
  // For a weighable product, `variantDescription` such as "1,2 kg" serves as the quantity and is
  // kept out of `variant`. Otherwise, as with "Dúzia", it is the variant.
  return {
    name: name || nameless(),
    quantityText: (isVariable && variantDescription) || quantityLabel(quantity),
    unitPrice: isVariable ? '-' : currency(price),
    variant: variant || (isVariable ? '' : (variantDescription ?? '')),
    isVariable,
  };
}

function itemInCart({ quantity, price, discount, variant, product }: CartItem) {
  const isVariable = Boolean(product.initialWeight);
  // A `lineTotal` for a quantity of 1 gives the unit price after the discount.
  return {
    name: product.name || nameless(),
    quantityText: quantityLabel(quantity, isVariable ? ' kg' : ''),
    unitPrice: currency(lineTotal({ price, discount, quantity: 1 })),
    variant: variant?.name ?? '',
    isVariable,
  };
}

/** The texts of a row in `ItemsList`, for an item of the cart or of an order. */
export const listedItem = (item: CartItem | OrderItem) => ({
  ...('name' in item ? orderedItem(item) : itemInCart(item)),
  subTotal: currency(lineTotal(item)),
});
