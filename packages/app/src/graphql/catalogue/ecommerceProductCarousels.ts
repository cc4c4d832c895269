/*
 * Loads a store's carousels and derives the type of one carousel from the query. Products and
 * comboItems are both requested on each carousel, so callers have to see which of them is filled.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, lazyQueryHook, queryHook, queryRunner } from '../graphql';
import { ACTION_FRAGMENT } from './actionFragment';
import { COMBO_ITEM_FRAGMENT } from './comboItemFragment';
import { PRODUCT_FRAGMENT } from './productFragment';

/**
 * ActionFragment has no branch for ActionViewCombo, so it is added inline; without it a combo link
 * would arrive with __typename alone. The expiry fields are likewise added beside ProductFragment,
 * which lacks them.
 */
export const ECOMMERCE_PRODUCT_CAROUSELS_QUERY = graphql(
  `
    query EcommerceProductCarousels($storeId: String!) {
      store(id: $storeId) {
        id
        carousels {
          name
          products {
            ...ProductFragment
            expiration
            expirationDate
          }
          imageUrl
          aggregatePrice
          comboItems {
            ...ComboItemFragment
          }
          action {
            ...ActionFragment
            ... on ActionViewCombo {
              comboId
              slug
            }
          }
        }
      }
    }
  `,
  [PRODUCT_FRAGMENT, COMBO_ITEM_FRAGMENT, ACTION_FRAGMENT],
);

export const useEcommerceProductCarouselsQuery = queryHook(ECOMMERCE_PRODUCT_CAROUSELS_QUERY);
export const useEcommerceProductCarouselsLazyQuery = lazyQueryHook(ECOMMERCE_PRODUCT_CAROUSELS_QUERY);
export const ssrEcommerceProductCarouselsQuery = queryRunner(ECOMMERCE_PRODUCT_CAROUSELS_QUERY);

type StoreOfCarousels = NonNullable<ResultOf<typeof ECOMMERCE_PRODUCT_CAROUSELS_QUERY>['store']>;
/**
 * StoreCarousel gains or loses fields as the query's selection changes.
 */
export type StoreCarousel = NonNullable<StoreOfCarousels['carousels']>[number];
