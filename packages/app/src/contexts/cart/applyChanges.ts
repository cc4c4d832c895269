import { cartTotals } from '~/rules/cartTotals';
import type { Cart, CartItem, CatalogueProduct, ProductVariant } from '~/rules/product';
import { unitPrice } from '~/rules/unitPrice';

/** What a customer wants of one line: the quantity with its variant, and how to pick the goods. */
export interface Wishes {
  amount?: { quantity: number; variant?: ProductVariant | null };
  remarks?: string;
  acceptSimilar?: boolean;
}

export interface LineChange {
  product: CatalogueProduct;
  /** The line's id at the gateway, if that has changed since the cart was fetched. Null if the line was removed. */
  id?: string | null;
  wishes: Wishes;
}

const newItem = (product: CatalogueProduct): CartItem => ({
  __typename: 'CartItem',
  id: `new-${product.id}`,
  quantity: 0,
  price: 0,
  discount: 0,
  acceptSimilar: false,
  remarks: null,
  variant: null,
  product,
});

function changedItem(
  item: CartItem,
  { id, wishes: { amount, remarks, acceptSimilar } }: LineChange,
): CartItem {
  const changed = {
    ...item,
    id: id ?? item.id,
    remarks: remarks ?? item.remarks,
    acceptSimilar: acceptSimilar ?? item.acceptSimilar,
  };
  if (!amount) return changed;
  const { quantity, variant = item.variant } = amount;
  const price = unitPrice(item.product, quantity, variant?.percentage);
  return { ...changed, quantity, variant, price, discount: 0 };
}

/** The items as the customer wants them. Unchanged items stay the same objects. */
export function changeItems(items: CartItem[], changes: LineChange[]): CartItem[] {
  const productIds = new Set(items.map(({ product }) => product.id));
  const added = changes.filter(({ product }) => !productIds.has(product.id));
  return [...items, ...added.map(({ product }) => newItem(product))]
    .map((item) => {
      const change = changes.find(({ product }) => product.id === item.product.id);
      return change ? changedItem(item, change) : item;
    })
    .filter(({ quantity }) => quantity > 0);
}

/** The cart with the totals for its items, by the gateway's rules. */
export function withTotals(cart: Cart): Cart {
  const totals = cartTotals(cart.cartItems, { ...cart, couponAmount: cart.couponDiscountValue });
  const more = totals.subTotal - cart.subTotal;
  return {
    ...cart,
    ...totals,
    checkOutTotalValue: cart.checkOutTotalValue + more,
    checkOutTotalValueWithShipping: cart.checkOutTotalValueWithShipping + more,
  };
}
