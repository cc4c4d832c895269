/*
 * Loads company and configuration data in a single request through shared fragments.
 */
import { graphql, queryHook, queryRunner } from '../graphql';
import { COMPANY_FRAGMENT } from './companyFragment';
import { CONFIGURATION_FRAGMENT } from './configurationFragment';

/**
 * The fragments may be listed in any order; what matters is that both are present.
 */
export const BASIC_CONFIGS_QUERY = graphql(
  `
    query BasicConfigs {
      company {
        ...CompanyFragment
      }
      configuration {
        ...ConfigurationFragment
      }
    }
  `,
  [CONFIGURATION_FRAGMENT, COMPANY_FRAGMENT],
);

export const useBasicConfigsQuery = queryHook(BASIC_CONFIGS_QUERY);
export const ssrBasicConfigsQuery = queryRunner(BASIC_CONFIGS_QUERY);
