/*
 * Reads the orders a page at a time; page and pages tell the caller where it is and when to stop.
 * Items come without their product, so an image or slug needs OrderDetails.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const ORDERS_QUERY = graphql(`
  query Orders($page: Int!, $pageSize: Int!) {
    orders(page: $page, pageSize: $pageSize) {
      page
      pages
      results {
        id
        active
        quantityItems
        initialScheduledTime
        finalScheduledTime
        scheduledDate
        orderTotalValue
        orderStatus
        deliveryType
        createdDate
        pendingPayment
        onlinePayment {
          cardBrand
          cardNumber
          copyAndPasteLink
          payment
          qrcode
          redirectUrl
        }
        orderItems {
          quantity
          acceptSimilar
          id
          price
          name
          variantDescription
        }
      }
    }
  }
`);

/**
 * The inner NonNullable unwraps orders, the outer one removes null from an entry of results.
 */
export type ListedOrder = NonNullable<
  NonNullable<ResultOf<typeof ORDERS_QUERY>['orders']>['results'][number]
>;

export const useOrdersQuery = queryHook(ORDERS_QUERY);
export const useOrdersLazyQuery = lazyQueryHook(ORDERS_QUERY);
