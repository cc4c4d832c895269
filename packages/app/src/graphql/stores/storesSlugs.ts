/*
 * Reads just the slugs of the stores, through a runner with no hook.
 */
import { graphql, queryRunner } from '../graphql';

export const STORES_SLUGS_QUERY = graphql(`
  query StoresSlugs {
    stores {
      slug
    }
  }
`);

export const ssrStoresSlugsQuery = queryRunner(STORES_SLUGS_QUERY);
