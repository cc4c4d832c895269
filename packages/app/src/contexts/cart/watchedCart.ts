import { changeItems, withTotals, type LineChange } from './applyChanges';
import type { Cart, CartItem } from '~/rules/product';

export interface ShownCart {
  /** As the customer sees it: what the gateway holds, with every tap applied. */
  cart?: Cart;
  /** Being loaded for a screen. The quiet questions after a customer's changes don't count. */
  isLoading: boolean;
}

const isSame = (one: unknown, other: unknown) =>
  one === other || JSON.stringify(one) === JSON.stringify(other);

/** What is seen of a cart. A line stays the same record until it changes, so that its readers can tell. */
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

  protected draw(fetched: Cart | undefined, changes: LineChange[], isLoading: boolean) {
    this.items = changeItems(fetched?.cartItems ?? [], changes).map((item) => {
      const before = this.lineOf(item.product.id);
      return before && isSame(before, item) ? before : item;
    });
    const cart = fetched && { ...fetched, cartItems: this.items };
    this.shown = { cart: cart && changes.length > 0 ? withTotals(cart) : cart, isLoading };
    for (const tell of [...this.watchers]) tell();
  }
}
