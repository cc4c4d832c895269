/*
 * Reads the pickup slots of a store's cart, grouped by date. Each range has its own price and
 * disabled flag, so callers must check the flag before offering it.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const PICKUP_SCHEDULE_QUERY = graphql(`
  query CartPickUpSchedule($storeId: ID!) {
    cartPickUpSchedule(storeId: $storeId) {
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
  }
`);

export const usePickupScheduleQuery = queryHook(PICKUP_SCHEDULE_QUERY);
export const usePickupScheduleLazyQuery = lazyQueryHook(PICKUP_SCHEDULE_QUERY);
