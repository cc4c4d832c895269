/*
 * Fetches one page of club offers with optional filters, sorting and search, in the shape
 * AppSaleFragment gives.
 */
import { graphql, queryHook } from '../graphql';
import { APP_SALE_FRAGMENT } from './appSaleFragment';

/**
 * Only page and pageSize are required, so a call with just page 1 and pageSize 20 is valid and
 * leaves the other arguments absent.
 */
export const APP_SALES_QUERY = graphql(
  `
    query AppSales(
      $page: Int!
      $pageSize: Int!
      $unit: String
      $personalized: Boolean
      $activatable: Boolean
      $types: [SalesType]
      $sortBy: SortingOptions
      $search: String
      $departmentId: ID
      $categoryId: ID
    ) {
      appSales(
        page: $page
        pageSize: $pageSize
        unit: $unit
        personalized: $personalized
        activatable: $activatable
        types: $types
        sortBy: $sortBy
        search: $search
        departmentId: $departmentId
        categoryId: $categoryId
      ) {
        records
        page
        appSales {
          ...AppSaleFragment
        }
      }
    }
  `,
  [APP_SALE_FRAGMENT],
);

export const useAppSalesQuery = queryHook(APP_SALES_QUERY);
