import { client, queueLink } from '~/client/client';
import { TOKEN_QUERY } from '~/client/localState';
import { timeLimits } from '~/client/requestContext';
import { sessionCount } from '~/client/tokens';
import { ADD_OR_UPDATE_CART_ITEM_MUTATION } from '~/graphql/cart/addOrUpdateCartItem';
import { APPLY_CART_COUPON_MUTATION } from '~/graphql/cart/applyCartCoupon';
import { CART_QUERY } from '~/graphql/cart/cart';
import { EMPTY_CART_MUTATION } from '~/graphql/cart/emptyCart';
import { REMOVE_CART_COUPON_MUTATION } from '~/graphql/cart/removeCartCoupon';
import { REMOVE_CART_ITEM_MUTATION } from '~/graphql/cart/removeCartItem';
import { SAVE_CART_DELIVERY_TYPE_MUTATION } from '~/graphql/cart/saveCartDeliveryType';
import { SET_CART_ITEM_REMARKS_MUTATION } from '~/graphql/cart/setCartItemRemarks';
import { TOGGLE_ACCEPT_SIMILAR_PRODUCT_MUTATION } from '~/graphql/cart/toggleAcceptSimilarProduct';
import type { CartDeliveryType } from '~/graphql/enums';
import type { Cart } from '~/rules/product';

/** A store by either of its ids; the gateway knows both. */
export interface StoreIds {
  id: string;
  ecommerceId: string;
}

/**
 * Every request that a customer's cart sends. The answers aren't written to the client's cache: only `LiveCart` keeps
 * the cart, and a tap doesn't make the lists of products render again.
 */
export const cartRequests = ({ id, ecommerceId }: StoreIds, session = sessionCount.value) => ({
  /** The store as a cart names it. */
  storeId: ecommerceId,

  /** The customer has logged out, or somebody else has logged in. */
  isSessionOver: () =>
    sessionCount.value !== session || !client.readQuery({ query: TOKEN_QUERY, optimistic: true })?.token,
  isOffline: () => queueLink.isClosed,
  whenOnline: () => queueLink.whenOpen(),

  /** Neither sends the request nor waits for its answer after the time `until`. */
  async fetch(until?: number): Promise<Cart | undefined> {
    const { data } = await client.query({
      query: CART_QUERY,
      variables: { storeId: ecommerceId },
      fetchPolicy: 'no-cache',
      // the answer to an earlier request may already be out of date
      context: { queryDeduplication: false, until },
    });
    if (!data) return undefined;
    const { cart } = data;
    return { ...cart, storeId: cart.storeId ?? ecommerceId, cartItems: cart.cartItems ?? [] };
  },

  /** Returns the line's id, if the gateway names it. */
  async save(line: { productId: string; quantity: number; variantId?: string }) {
    const { data } = await client.mutate({
      mutation: ADD_OR_UPDATE_CART_ITEM_MUTATION,
      variables: { data: { ...line, storeId: ecommerceId } },
      ...quietly,
    });
    return data?.addOrUpdateCartItem?.cartItem?.id;
  },

  remove: (itemId: string) =>
    client.mutate({
      mutation: REMOVE_CART_ITEM_MUTATION,
      variables: { data: { itemId, storeId: id } },
      ...quietly,
    }),

  setRemarks: (itemId: string, remarks: string) =>
    client.mutate({
      mutation: SET_CART_ITEM_REMARKS_MUTATION,
      variables: { data: { itemId, remarks, storeId: id } },
      ...quietly,
    }),

  toggleSimilar: (itemId: string) =>
    client.mutate({
      mutation: TOGGLE_ACCEPT_SIMILAR_PRODUCT_MUTATION,
      variables: { data: { itemId, storeId: id } },
      ...quietly,
    }),

  async empty() {
    const { data } = await client.mutate({
      mutation: EMPTY_CART_MUTATION,
      variables: { storeId: ecommerceId },
      ...quietly,
    });
    return data?.emptyCart?.message;
  },

  async applyCoupon(coupon: string, until?: number) {
    const { data } = await client.mutate({
      mutation: APPLY_CART_COUPON_MUTATION,
      variables: { storeId: id, coupon },
      ...quietly,
      context: { timeLimit, until },
    });
    return data?.applyCartCoupon;
  },

  removeCoupon: (until?: number) =>
    client.mutate({
      mutation: REMOVE_CART_COUPON_MUTATION,
      variables: { storeId: id },
      ...quietly,
      context: { timeLimit, until },
    }),

  async saveDeliveryType(deliveryType: CartDeliveryType, addressId?: string) {
    const { data } = await client.mutate({
      mutation: SAVE_CART_DELIVERY_TYPE_MUTATION,
      variables: { storeId: id, deliveryType, addressId },
      ...quietly,
    });
    return data;
  },
});

const timeLimit = timeLimits.press;
const quietly = { fetchPolicy: 'no-cache', context: { timeLimit } } as const;

export type CartRequests = ReturnType<typeof cartRequests>;
