/*
 * Loads one product's details together with its similar products. Both levels build on
 * ProductFragment and add expiry fields, but department data, modelId and description are
 * requested for the main product alone.
 */
import { graphql, queryHook, queryRunner } from '../graphql';
import { PRODUCT_FRAGMENT } from './productFragment';

/**
 * Only the product id is required; storeId and records may be omitted.
 */
export const PRODUCT_DETAILS_QUERY = graphql(
  `
    query ProductDetails($ecommerceProductId: ID!, $records: Int, $storeId: ID) {
      ecommerceProduct(id: $ecommerceProductId, storeId: $storeId) {
        ...ProductFragment
        modelId
        description
        department
        departmentId
        departmentSlug
        expiration
        expirationDate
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

export const useProductDetailsQuery = queryHook(PRODUCT_DETAILS_QUERY);
export const ssrProductDetailsQuery = queryRunner(PRODUCT_DETAILS_QUERY);
