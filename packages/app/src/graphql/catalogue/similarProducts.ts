/*
 * Fetches a product's similar products, selecting them exactly as PRODUCT_DETAILS_QUERY does. The
 * main product's own id is not requested, so callers must remember which product they asked for.
 */
import { graphql, queryHook, queryRunner } from '../graphql';
import { PRODUCT_FRAGMENT } from './productFragment';

export const SIMILAR_PRODUCTS_QUERY = graphql(
  `
    query SimilarProducts($ecommerceProductId: ID!, $records: Int, $storeId: ID) {
      ecommerceProduct(id: $ecommerceProductId, storeId: $storeId) {
        similarProducts(records: $records) {
          ...ProductFragment
          expiration
          expirationDate
        }
      }
    }
  `,
  [PRODUCT_FRAGMENT],
);

export const useSimilarProductsQuery = queryHook(SIMILAR_PRODUCTS_QUERY);
export const ssrSimilarProductsQuery = queryRunner(SIMILAR_PRODUCTS_QUERY);
