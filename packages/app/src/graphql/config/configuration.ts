/*
 * Asks for one configuration, optionally for a given retailer flag, and offers it through a hook
 * and a type.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, queryHook } from '../graphql';
import { CONFIGURATION_FRAGMENT } from './configurationFragment';

export const CONFIGURATION_QUERY = graphql(
  `
    query Configuration($retailerFlagId: String) {
      configuration(retailerFlagId: $retailerFlagId) {
        ...ConfigurationFragment
        retailerFlagId
        consumerApp {
          startWithRetailerFlagSelector
        }
      }
    }
  `,
  [CONFIGURATION_FRAGMENT],
);

/**
 * Excludes null and undefined, so code must check that the answer has a configuration before it
 * passes one on.
 */
export type Configuration = NonNullable<ResultOf<typeof CONFIGURATION_QUERY>['configuration']>;

export const useConfigurationQuery = queryHook(CONFIGURATION_QUERY);
