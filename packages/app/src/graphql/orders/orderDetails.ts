/*
 * Reads one order in full: its store, payment, schedule, items, address and costs. Offline and
 * online payment are separate objects, so a reader has to look at both. The value of the items is
 * read both before and after separation, beside the order's total.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';

/**
 * The nested product carries stock, image and weighable, which the Orders query doesn't select.
 */
export const ORDER_DETAILS_QUERY = graphql(`
  query OrderDetails($orderId: ID!) {
    order(id: $orderId) {
      id
      orderStatus
      store {
        id
        name
      }
      active
      pendingPayment
      rescheduled
      offlinePayment {
        payment
        change
      }
      onlinePayment {
        payment
        redirectUrl
        copyAndPasteLink
        qrcode
        cardBrand
        cardNumber
      }
      scheduledDate
      createdDate
      shippingType
      scheduleCost
      initialScheduledTime
      finalScheduledTime
      deliveryType
      receiverName
      remarks
      orderItems {
        __typename
        id
        quantity
        price
        name
        variantDescription
        acceptSimilar
        orderItemRemarks
        variant
        product {
          id
          stock
          slug
          image
          weighable
        }
      }
      shippingCost
      valueOfItemsBeforeSeparation
      quantityItems
      valueOfItemsAfterSeparation
      orderTotalValue
      receiptDocumentNo
      remarksTotalValue
      couponDiscount {
        name
        value
        shippingFree
      }
      address
      fee
    }
  }
`);

/**
 * Both hooks share one document, so a changed field reaches both.
 */
export const useOrderDetailsQuery = queryHook(ORDER_DETAILS_QUERY);
export const useOrderDetailsLazyQuery = lazyQueryHook(ORDER_DETAILS_QUERY);
