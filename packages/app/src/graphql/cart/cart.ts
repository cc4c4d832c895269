/*
 * Loads a store's cart in one request: payment and schedule choices, totals, items, address and
 * detected changes. Item and change shapes come from shared fragments. Both hooks are built on the
 * same document, so a field added here reaches the users of either one.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';
import { CHANGED_CART_ITEM_FRAGMENT } from './changedCartItemFragment';
import { CART_ITEM_FRAGMENT } from './cartItemFragment';

/**
 * The alias makes id hold the consumer id, which is also selected under its own name. GraphQL
 * merges the inline product selection with the one inside CartItemFragment, so each item's product
 * has modelId besides the shared fields.
 */
export const CART_QUERY = graphql(
  `
    query Cart($storeId: ID!) {
      cart(storeId: $storeId) {
        id: consumerId
        uponDeliveryPaymentMethod
        scheduledDate
        initialScheduledTime
        finalScheduledTime
        onlinePaymentMethod
        deliveryType
        paymentType
        receiverName
        cardBrand
        changeFor
        remarks
        consumerId
        storeId
        shippingType
        updatedAt
        cartTotalValue
        valueOfNonExistentProducts
        shippingCost
        deliveryFee
        pickUpFee
        couponDiscountValue
        couponPercentage
        coupon
        freeShippingCoupon
        checkOutTotalValue
        checkOutTotalValueWithShipping
        subTotal
        ecommerceFee
        ecommerceFeeValue
        quantityOfItems
        cartItems {
          ...CartItemFragment
          product {
            modelId
          }
        }
        deliveryAddress {
          addressType
          cityId
          complement
          id
          neighborhood
          number
          postalCode
          street
        }
        minimumCouponValue
        changedCartItems {
          ...ChangedCartItemFragment
        }
      }
    }
  `,
  [CART_ITEM_FRAGMENT, CHANGED_CART_ITEM_FRAGMENT],
);

export const useCartQuery = queryHook(CART_QUERY);
export const useCartLazyQuery = lazyQueryHook(CART_QUERY);
