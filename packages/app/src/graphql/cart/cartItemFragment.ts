/*
 * Shared item selection that keeps cart item reads and writes in one shape; it brings
 * ProductFragment along, so operations spreading it need not list that one.
 */
import { graphql } from '../graphql';
import { PRODUCT_FRAGMENT } from '../catalogue/productFragment';

export const CART_ITEM_FRAGMENT = graphql(
  `
    fragment CartItemFragment on CartItem {
      __typename
      id
      quantity
      price
      discount
      acceptSimilar
      remarks
      variant {
        id
        percentage
        name
        default
      }
      product {
        ...ProductFragment
      }
    }
  `,
  [PRODUCT_FRAGMENT],
);
