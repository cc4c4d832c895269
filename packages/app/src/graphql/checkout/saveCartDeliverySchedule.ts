/*
 * Saves the delivery slot picked for a cart. Four ids are mandatory: address, store, schedule item
 * and time range; the receiver's name may be left out.
 */
import { graphql, mutationHook } from '../graphql';

export const SAVE_CART_DELIVERY_SCHEDULE_MUTATION = graphql(`
  mutation SaveCartDeliverySchedule(
    $addressId: ID!
    $storeId: ID!
    $deliveryScheduleItemId: ID!
    $timeRangeId: ID!
    $receiverName: String
  ) {
    saveCartDeliverySchedule(
      addressId: $addressId
      storeId: $storeId
      deliveryScheduleItemId: $deliveryScheduleItemId
      timeRangeId: $timeRangeId
      receiverName: $receiverName
    ) {
      message
    }
  }
`);

export const useSaveCartDeliveryScheduleMutation = mutationHook(SAVE_CART_DELIVERY_SCHEDULE_MUTATION);
