/*
 * Lists the delivery options for a cart and address, each holding dates that in turn hold time
 * ranges. Prices appear at two levels: deliveryPrice on the option and price on each range.
 * Pickup-only products are listed apart from the options.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const DELIVERY_SCHEDULE_QUERY = graphql(`
  query DeliverySchedule($storeId: ID!, $addressId: ID!) {
    cartDeliverySchedule(storeId: $storeId, addressId: $addressId) {
      deliveries {
        deliveryPrice
        description
        id
        minOrderPrice
        name
        pickupOnlyProductsAllowed
        scheduleDates {
          date
          scheduleTimeRanges {
            disabled
            fromTime
            id
            price
            toTime
          }
        }
      }
      pickupOnlyProducts {
        product {
          name
          id
        }
      }
    }
  }
`);

export const useDeliveryScheduleQuery = queryHook(DELIVERY_SCHEDULE_QUERY);
export const useDeliveryScheduleLazyQuery = lazyQueryHook(DELIVERY_SCHEDULE_QUERY);
