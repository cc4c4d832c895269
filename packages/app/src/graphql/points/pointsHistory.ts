/*
 * Reads the points history a page at a time. Each item has its own unit, money and points; records
 * and page describe the paging.
 */
import { graphql, queryHook } from '../graphql';

export const POINTS_HISTORY_QUERY = graphql(`
  query PointsHistory($pageSize: Int!, $page: Int!) {
    getPointsHistory(pageSize: $pageSize, page: $page) {
      items {
        type
        unit {
          _id
          id_erp
          name
        }
        money
        points
        bonus_product
        date
        campaign
      }
      records
      page
    }
  }
`);

export const usePointsHistoryQuery = queryHook(POINTS_HISTORY_QUERY);
