import { useContext, useMemo, type PropsWithChildren } from 'react';
import { graphQLErrors } from '~/client/graphQLErrors';
import { useReactiveState } from '~/client/useReactiveState';
import { AppError } from '~/utils/AppError';
import { AppEvents, Emitter } from '~/utils/emitter';
import { CartContext, useLiveCart, useShownCart } from './CartContext';
import { changeCoupon } from './coupon';
import { isSavingDeliveryType, saveDeliveryType } from './deliveryType';
import type { LiveCart } from './liveCart';
import type { Cart, CatalogueProduct, ProductVariant } from '~/rules/product';
import type { CartHelpers } from './openLiveCart';
import { useCustomersCart } from './useCustomersCart';

export interface CartLineChange {
  product: CatalogueProduct;
  /** What the cart shall hold of the product from now on, not how much more; kilograms if it is sold by weight. */
  quantity: number;
  variant?: ProductVariant | null;
}

/** In pieces and kilograms. */
const amountIn = (cart?: Cart) => (cart?.cartItems ?? []).reduce((sum, { quantity }) => sum + quantity, 0);

/** For changes that share a line's queue with a quantity: if that fails, whoever tapped it tells the customer. */
const ignore = () => {};

/** Milliseconds after which an answer counts as lost. */
const timeLimit = 20_000;

export const checkCart = 'screen.cart.check_cart';

const logAs = (text: string) => (error: unknown) => console.warn(text, error);

const operations = (liveCart: LiveCart | undefined) => ({
  /** Asks the gateway again. Answers nothing when the cart can't be had, which the customer is told. */
  refetchCart: async () => liveCart?.refetch(),

  /** Settles when the gateway has answered; fails if the line wasn't saved. The caller tells the customer. */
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
      .catch(logAs('The cart could not be emptied'));
  },

  onToggleSimilar({ cartItemId }: { cartItemId: string }) {
    const item = liveCart?.itemOf(cartItemId);
    if (item) liveCart?.changeLine(item.product, { acceptSimilar: !item.acceptSimilar }).catch(ignore);
  },

  onSetItemRemarks({ cartItemId, remarks }: { cartItemId: string; remarks: string }) {
    const item = liveCart?.itemOf(cartItemId);
    if (item) liveCart?.changeLine(item.product, { remarks }).catch(ignore);
  },

  /** Applies a coupon or, without a code, takes off the one there is. */
  onCartCouponChanged: async (coupon?: string) => liveCart && changeCoupon(liveCart, coupon),

  /** Tells the gateway how the customer gets the goods, and where. */
  saveCartDeliveryType: async () => liveCart && saveDeliveryType(liveCart),

  /** The cart once every tap is in it at the gateway, too: ask for this before going on with its sum. */
  whenAtRest: async () => liveCart?.whenAtRest(),

  /**
   * Runs a mutation that changes more than one line, such as adding a combo: after the taps before it, and none goes
   * out meanwhile. The cart is fetched afterwards.
   */
  async changeCart<T>(run: () => Promise<T>): Promise<T> {
    return liveCart ? liveCart.changeWholeCart(run) : run();
  },

  /**
   * Runs a mutation that puts more into the cart, as `changeCart` does. It answers nothing when only the answer got
   * lost: trying again would add everything once more, and something may have been sold out. `checkCart` is the word
   * for the customer then.
   */
  async fillCart<T>(run: (context: { timeLimit: number }) => Promise<T>): Promise<T | undefined> {
    const send = () => run({ timeLimit });
    if (!liveCart) return send();
    const before = await liveCart.whenAtRest();
    try {
      return await liveCart.changeWholeCart(send);
    } catch (error) {
      if (graphQLErrors(error).length) throw error;
      const after = await liveCart.whenAtRest();
      if (!after || after.quantityOfItems === before?.quantityOfItems) throw error;
    }
  },

  /** Whether the cart holds more than `before`: the gateway leaves out what is sold out, and doesn't say so. */
  async holdsMoreThan(before: Cart | undefined): Promise<boolean> {
    const isFuller = (cart?: Cart) => amountIn(cart) > amountIn(before);
    if (isFuller(await liveCart?.whenAtRest())) return true;
    const confirmed = await liveCart?.whenConfirmed(Date.now() + timeLimit); // what is shown may be from before
    return !confirmed || isFuller(confirmed);
  },

  /** Runs the mutation that takes the cart to the chosen store, before what has been tapped there. */
  async moveCart<T>(run: () => Promise<T>): Promise<T> {
    return liveCart ? liveCart.moveHere(run) : run();
  },
});

/** What can be done to the cart, for those who don't show it: a tap doesn't draw them anew. */
export function useCartOperations() {
  const liveCart = useLiveCart();
  return useMemo(() => operations(liveCart), [liveCart]);
}

function useCartValue() {
  const { cart, isLoading } = useShownCart();
  return {
    ...useCartOperations(),
    /** The cart as the customer sees it: every tap counts at once. */
    cartData: cart,
    /** The cart is being loaded, and not just confirmed after a tap. */
    isCartLoading: isLoading,
    hasProductsInCart: (cart?.quantityOfItems ?? 0) > 0,
    loadingSaveDeliveryType: useReactiveState(isSavingDeliveryType)[0],
  };
}

export type CartValue = ReturnType<typeof useCartValue>;

/** Empty outside the provider. */
export function useCart(): CartValue {
  const value = useCartValue();
  return useContext(CartContext) ? value : ({} as CartValue);
}

type CartProviderProps = PropsWithChildren<CartHelpers>;

export function CartProvider({ children, ...helpers }: CartProviderProps) {
  const { tell } = helpers;
  const liveCart = useCustomersCart(helpers);
  const value = useMemo(() => ({ liveCart, tell }), [liveCart, tell]);
  return <CartContext value={value}>{children}</CartContext>;
}
