/*
 * Reads the products of one purchase a page at a time. $purchaseId is passed on as purchase_id,
 * while the paging arguments keep their names.
 */
import { graphql, queryHook } from '../graphql';

export const ECONOMIZOMETER_ITEMS_QUERY = graphql(`
  query EconomizometerItems($purchaseId: String!, $pageSize: Int!, $page: Int!) {
    economizometerItems(purchase_id: $purchaseId, pageSize: $pageSize, page: $page) {
      items {
        purchase_id
        product_name
        num_items
        unit_value
        total_value
        discount_value
        measure_unit
      }
      records
      page
    }
  }
`);

export const useEconomizometerItemsQuery = queryHook(ECONOMIZOMETER_ITEMS_QUERY);
