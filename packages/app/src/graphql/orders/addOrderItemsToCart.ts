import { graphql, mutationHook } from '../graphql';

export const ADD_ORDER_ITEMS_TO_CART_MUTATION = graphql(`
  mutation AddOrderItemsToCart($id: String!) {
    addOrderItemsToCart(id: $id) {
      changedReBuyItems {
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
            ... on QuantityCartItemUpdate {
              fromQuantity
              toQuantity
            }
            ... on PriceCartItemUpdate {
              fromPrice
              toPrice
            }
          }
        }
      }
    }
  }
`);

export const useAddOrderItemsToCartMutation = mutationHook(ADD_ORDER_ITEMS_TO_CART_MUTATION);
