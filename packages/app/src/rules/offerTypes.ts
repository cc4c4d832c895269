import type { SalesType } from '~/graphql/enums';

/** The types of offers that the club's lists request. */
export const offerTypes = [
  'cashback_absolute',
  'points',
  'general',
  'takepay',
  'cashback_percentage',
  'combo',
  'percentage',
] as const satisfies SalesType[];
