import { useContext, useMemo, type RefObject } from 'react';
import type { RequestContext } from '~/client/requestContext';
import type { Cart, CatalogueProduct, ProductVariant } from '~/rules/product';
import { AppError } from '~/utils/AppError';
import { AppEvents, Emitter } from '~/utils/emitter';
import { CartContext } from './CartContext';
import { changeCoupon } from './coupon';
import { saveDeliveryType } from './deliveryType';
import { fillCart, whatWasAdded, type Products } from './fillCart';
import type { LiveCart } from './liveCart';

interface CartLineChange {
  product: CatalogueProduct;
  /** What the cart shall hold of the product from now on, not how much more; kilograms if it is sold by weight. */
  quantity: number;
  variant?: ProductVariant | null;
}

/** Such a change also fails if the line's quantity can't be saved. Whoever changed that tells the customer. */
const ignore = () => {};

const operations = (liveCart?: LiveCart, latest?: RefObject<LiveCart | undefined>) => ({
  /** Loads the cart again. If that fails, the customer is told, and it returns nothing. */
  refetchCart: async () => liveCart?.refetch(),

  /** Resolves when the gateway has answered. Fails if the line wasn't saved, which the caller tells the customer. */
  async addItemToCart({ product, quantity, variant }: CartLineChange) {
    try {
      await liveCart?.changeLine(product, { amount: { quantity, variant } });
    } catch (cause) {
      throw new AppError('erro ao alterar ou adicionar produto no carrinho', { cause });
    }
  },

  emptyCart() {
    liveCart
      ?.empty()
      .then((message) => message === 'success' && Emitter.emit(AppEvents.onCartEmpty))
      .catch((error) => console.warn('The cart could not be emptied', error));
  },

  onToggleSimilar({ cartItemId }: { cartItemId: string }) {
    const item = liveCart?.itemOf(cartItemId);
    if (item) liveCart?.changeLine(item.product, { acceptSimilar: !item.acceptSimilar }).catch(ignore);
  },

  onSetItemRemarks({ cartItemId, remarks }: { cartItemId: string; remarks: string }) {
    const item = liveCart?.itemOf(cartItemId);
    if (item) liveCart?.changeLine(item.product, { remarks }).catch(ignore);
  },

  /** Applies a coupon. Without a code, it removes the current one. */
  onCartCouponChanged: async (coupon?: string, until?: number) =>
    liveCart && changeCoupon(liveCart, coupon, until),

  /** Saves the chosen way of delivery and the address in the gateway's cart. */
  saveCartDeliveryType: async () => liveCart && saveDeliveryType(liveCart),

  /** The cart, once the gateway has every tap. Wait for this before you rely on the cart's total. */
  whenAtRest: async () => (liveCart ?? latest?.current)?.whenAtRest(),

  /** Runs a mutation that changes more than one line, and loads the cart afterwards. No tap is sent meanwhile. */
  async changeCart<T>(run: () => Promise<T>): Promise<T> {
    return liveCart ? liveCart.changeWholeCart(run) : run();
  },

  fillCart: <T>(run: (context: RequestContext) => Promise<T>) => fillCart(liveCart ?? latest?.current, run),

  whatWasAdded: (before: Cart | undefined, products: Products, reload?: () => Promise<Products>) =>
    whatWasAdded(liveCart ?? latest?.current, before, products, reload),

  /** Runs the mutation that moves the cart to the chosen store. What was tapped there is added afterwards. */
  async moveCart<T>(run: () => Promise<T>): Promise<T> {
    return liveCart ? liveCart.moveHere(run) : run();
  },
});

/** What can be done to the cart. Components that only need this don't render again with every tap. */
export function useCartOperations() {
  const { liveCart, latest } = useContext(CartContext) ?? {};
  return useMemo(() => operations(liveCart, latest), [liveCart, latest]);
}
