/*
 * Reads the green receipt figures in one object; each unit of measure is part of the field's name.
 */
import { graphql, queryHook } from '../graphql';

export const GREEN_COUPON_ACHIEVEMENTS_QUERY = graphql(`
  query GreenCouponAchievements {
    greenCouponAchievements {
      numberOfTrees
      litersOfWater
      kilogramsOfCO2
      litersOfOil
      numberOfGreenReceipts
    }
  }
`);

export const useGreenCouponAchievementsQuery = queryHook(GREEN_COUPON_ACHIEVEMENTS_QUERY);
