/*
 * Saves a pickup slot by its time range id; unlike the delivery mutation, it takes no address or
 * schedule item.
 */
import { graphql, mutationHook } from '../graphql';

export const SAVE_CART_PICKUP_SCHEDULE_MUTATION = graphql(`
  mutation SaveCartPickUpSchedule($storeId: ID!, $timeRangeId: ID!, $receiverName: ID) {
    saveCartPickUpSchedule(storeId: $storeId, timeRangeId: $timeRangeId, receiverName: $receiverName) {
      message
    }
  }
`);

export const useSaveCartPickupScheduleMutation = mutationHook(SAVE_CART_PICKUP_SCHEDULE_MUTATION);
