/*
 * Loads company data, adding two fields that CompanyFragment lacks.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, lazyQueryHook, queryHook } from '../graphql';
import { COMPANY_FRAGMENT } from './companyFragment';

export const COMPANY_QUERY = graphql(
  `
    query Company {
      company {
        ...CompanyFragment
        thresholdProductExpiration
        skipInitialStep
      }
    }
  `,
  [COMPANY_FRAGMENT],
);

/**
 * Built from the query, not the fragment, so it includes thresholdProductExpiration and
 * skipInitialStep.
 */
export type Company = NonNullable<ResultOf<typeof COMPANY_QUERY>['company']>;

export const useCompanyQuery = queryHook(COMPANY_QUERY);
export const useCompanyLazyQuery = lazyQueryHook(COMPANY_QUERY);
