import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const PRODUCT_CHANGES_QUERY = graphql(`
  query ProductChanges($storeId: ID!) {
    cart(storeId: $storeId) {
      storeId
      consumerId
      changedCartItems {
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
    }
  }
`);

export const useProductChangesQuery = queryHook(PRODUCT_CHANGES_QUERY);
export const useProductChangesLazyQuery = lazyQueryHook(PRODUCT_CHANGES_QUERY);
