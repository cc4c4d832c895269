/*
 * Reads one page of a list's items with their products, for a given store; records comes beside
 * the page's items.
 */
import { graphql, queryHook } from '../graphql';
import { PRODUCT_FRAGMENT } from '../catalogue/productFragment';

/**
 * The query names ProductFragment only by its spread, so PRODUCT_FRAGMENT must stay in the array
 * to supply its definition and types.
 */
export const SHOPPING_LIST_DETAILS_QUERY = graphql(
  `
    query ShoppingListDetails(
      $shoppingListItemsId: String!
      $storeId: String!
      $page: Float!
      $pageSize: Float!
    ) {
      shoppingListItems(id: $shoppingListItemsId, storeId: $storeId, page: $page, pageSize: $pageSize) {
        items {
          checked
          modelId
          product {
            ...ProductFragment
            modelId
            description
            department
            departmentId
          }
        }
        records
      }
    }
  `,
  [PRODUCT_FRAGMENT],
);

export const useShoppingListDetailsQuery = queryHook(SHOPPING_LIST_DETAILS_QUERY);
