import type { PointsEventType } from '../club/points';

/**
 * What a member's statement holds from before her latest purchases: how many days ago, the points, and the money
 * that a purchase or a voucher was worth. Some months passed without anything.
 */
export const earlierEvents: [daysAgo: number, type: PointsEventType, points: number, money?: number][] = [
  [98, 'POINTS_EXPIRED', -40],
  [101, 'PURCHASE', 143, 143.2],
  [104, 'VOUCHER_CANCELED', 300, 3],
  [104, 'VOUCHER_PURCHASED', -300, 3],
  [188, 'POINTS_CAMPAIGN', 50],
  [188, 'PURCHASE', 88, 88.4],
  [190, 'VOUCHER_PURCHASED', -800, 10],
  [197, 'PURCHASE', 212, 212.9],
  [203, 'PURCHASE_CANCELED', -61, 61.5],
  [204, 'PURCHASE', 61, 61.5],
  [251, 'PURCHASE', 174, 174.3],
  [262, 'VOUCHER_EXPIRED', 0, 3],
  [292, 'VOUCHER_PURCHASED', -300, 3],
  [295, 'PURCHASE', 118, 118.75],
  [331, 'POINTS_READJUSTED', 25],
  [335, 'PURCHASE', 96, 96.1],
  [402, 'POINTS_BLOCKED', -30],
  [410, 'PURCHASE', 230, 230.6],
  [455, 'PURCHASE', 87, 87.9],
  [458, 'POINTS_CAMPAIGN', 50],
  [499, 'POINTS_EXPIRED', -22],
  [521, 'PURCHASE', 156, 156.2],
  [566, 'PURCHASE', 204, 204.45],
  [640, 'PURCHASE', 312, 312.8],
  [688, 'PURCHASE', 133, 133.3],
];
