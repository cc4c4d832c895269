/*
 * Describes how a cart item changed: removals carry a product name, updates also list price or
 * quantity moves. __typename at both levels tells the variants apart.
 */
import { graphql } from '../graphql';

export const CHANGED_CART_ITEM_FRAGMENT = graphql(`
  fragment ChangedCartItemFragment on ChangedCartItem {
    __typename
    ... on RemovedCartItemChange {
      product {
        name
      }
    }
    ... on UpdatedCartItemChange {
      product {
        name
      }
      updates {
        __typename
        ... on PriceCartItemUpdate {
          fromPrice
          toPrice
        }
        ... on QuantityCartItemUpdate {
          fromQuantity
          toQuantity
        }
      }
    }
  }
`);
