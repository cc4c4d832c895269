/*
 * Fetches a page of club offers through the same appSales field as APP_SALES_QUERY, under another
 * operation name and without sorting, search, department or category variables. Both use
 * AppSaleFragment, so offers have the same shape.
 */
import { graphql, queryHook } from '../graphql';
import { APP_SALE_FRAGMENT } from './appSaleFragment';

export const APP_SALES_HOME_QUERY = graphql(
  `
    query AppSalesHome(
      $page: Int!
      $pageSize: Int!
      $unit: String
      $personalized: Boolean
      $activatable: Boolean
      $types: [SalesType]
    ) {
      appSales(
        page: $page
        pageSize: $pageSize
        unit: $unit
        personalized: $personalized
        activatable: $activatable
        types: $types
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

export const useAppSalesHomeQuery = queryHook(APP_SALES_HOME_QUERY);
