/*
 * Fetches one page of a store's products, optionally narrowed by department, brand, search text,
 * price or page slug. Available brands and price bounds come back in meta beside the products, and
 * the hooks and the runner share one document.
 */
import { graphql, lazyQueryHook, queryHook, queryRunner } from '../graphql';
import { PRODUCT_FRAGMENT } from './productFragment';

/**
 * Page, page size and store are required. When another variable is omitted, GraphQL treats its
 * argument as absent, which is not the same as passing null.
 */
export const PRODUCTS_LIST_QUERY = graphql(
  `
    query ProductsList(
      $page: Int!
      $pageSize: Int!
      $storeId: String!
      $departmentId: String
      $brandIds: [String!]
      $search: String
      $sortBy: ProductSortByType
      $price: ProductPriceRangeInput
      $slugPage: String
    ) {
      ecommerceProducts(
        page: $page
        pageSize: $pageSize
        storeId: $storeId
        departmentId: $departmentId
        search: $search
        sortBy: $sortBy
        brandIds: $brandIds
        price: $price
        slugPage: $slugPage
      ) {
        page
        products {
          ...ProductFragment
          expiration
          expirationDate
        }
        records
        meta {
          brands {
            id
            name
          }
          price {
            minimumPrice
            maximumPrice
          }
        }
      }
    }
  `,
  [PRODUCT_FRAGMENT],
);

export const useProductsListQuery = queryHook(PRODUCTS_LIST_QUERY);
export const useProductsListLazyQuery = lazyQueryHook(PRODUCTS_LIST_QUERY);
export const ssrProductsListQuery = queryRunner(PRODUCTS_LIST_QUERY);
