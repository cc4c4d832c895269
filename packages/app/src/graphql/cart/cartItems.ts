/*
 * Reads a cart's items with a small inline product selection instead of the shared fragment.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';

/**
 * The product description is requested here though ProductFragment omits it, while variant, stock
 * and wholesale data are left out. The id is the consumer id by alias.
 */
export const CART_ITEMS_QUERY = graphql(`
  query CartItems($storeId: ID!) {
    cart(storeId: $storeId) {
      id: consumerId
      cartItems {
        id
        quantity
        price
        discount
        acceptSimilar
        remarks
        product {
          id
          name
          slug
          image
          price
          priceWithDiscount
          discount
          quantityDescription
          initialWeight
          description
        }
      }
    }
  }
`);

export const useCartItemsQuery = queryHook(CART_ITEMS_QUERY);
export const useCartItemsLazyQuery = lazyQueryHook(CART_ITEMS_QUERY);
