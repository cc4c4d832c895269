/*
 * Reads the customer's green coupons within a date range, a page at a time. The dates travel as
 * strings and are required, as is the paging.
 */
import { graphql, queryHook } from '../graphql';

export const GREEN_COUPON_USER_COUPONS_QUERY = graphql(`
  query GreenCouponUserCoupons($page: Int!, $pageSize: Int!, $startDate: String!, $endDate: String!) {
    greenCouponUserCoupons(page: $page, pageSize: $pageSize, startDate: $startDate, endDate: $endDate) {
      items {
        customerCpf
        description
        issueDate
        key
        totalValue
        url
      }
      page
      pageSize
      total
    }
  }
`);

export const useGreenCouponUserCouponsQuery = queryHook(GREEN_COUPON_USER_COUPONS_QUERY);
