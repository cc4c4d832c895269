import { changeItems, withTotals, type LineChange } from './applyChanges';
import type { Cart, CartItem } from '~/rules/product';

export interface ShownCart {
  /** The gateway's cart with every change that the customer has made since. */
  cart?: Cart;
  /** A screen is loading the cart. Loading it again after a change doesn't count. */
  isLoading: boolean;
}

const isSame = (one: unknown, other: unknown) =>
  one === other || JSON.stringify(one) === JSON.stringify(other);

/** The part of a cart that components watch. A line stays the same object until it changes, so only then they render. */
export class WatchedCart {
  shown: ShownCart = { isLoading: true };
  private items: CartItem[] = [];
  private watchers = new Set<() => void>();

  watch = (onChange: () => void) => {
    this.watchers.add(onChange);
    return () => void this.watchers.delete(onChange);
  };

  lineOf = (productId: string) => this.items.find(({ product }) => product.id === productId);
  itemOf = (cartItemId: string) => this.items.find(({ id }) => id === cartItemId);

  protected update(fetched: Cart | undefined, changes: LineChange[], isLoading: boolean) {
    this.items = changeItems(fetched?.cartItems ?? [], changes).map((item) => {
      const before = this.lineOf(item.product.id);
      return before && isSame(before, item) ? before : item;
    });
    const cart = fetched && { ...fetched, cartItems: this.items };
    this.shown = { cart: cart && changes.length > 0 ? withTotals(cart) : cart, isLoading };
    for (const onChange of [...this.watchers]) onChange();
  }
}
