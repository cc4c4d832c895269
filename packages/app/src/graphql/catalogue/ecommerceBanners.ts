/*
 * Loads a store's banners, each with its media and link action, and derives the banner type from
 * the same selection. The action's shape comes from ActionFragment, so callers branch on its
 * __typename.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, lazyQueryHook, queryHook, queryRunner } from '../graphql';
import { ACTION_FRAGMENT } from './actionFragment';

export const ECOMMERCE_BANNERS_QUERY = graphql(
  `
    query EcommerceBanners($storeId: String!) {
      store(id: $storeId) {
        id
        banners {
          id
          name
          device
          type
          media {
            type
            path
          }
          action {
            ...ActionFragment
          }
        }
      }
    }
  `,
  [ACTION_FRAGMENT],
);

export const useEcommerceBannersQuery = queryHook(ECOMMERCE_BANNERS_QUERY);
export const useEcommerceBannersLazyQuery = lazyQueryHook(ECOMMERCE_BANNERS_QUERY);
export const ssrEcommerceBannersQuery = queryRunner(ECOMMERCE_BANNERS_QUERY);

type StoreOfBanners = NonNullable<ResultOf<typeof ECOMMERCE_BANNERS_QUERY>['store']>;
/**
 * Null is stripped from the store and then from the list, since a nullable type cannot be indexed
 * for its element.
 */
export type StoreBanner = NonNullable<StoreOfBanners['banners']>[number];
