/*
 * Fetches account ids and domains through a runner, outside React components.
 */
import { graphql, queryRunner } from '../graphql';

export const TENANTS_QUERY = graphql(`
  query Tenants {
    consumerAppAccounts {
      id
      domain
    }
  }
`);

export const ssrTenantsQuery = queryRunner(TENANTS_QUERY);
