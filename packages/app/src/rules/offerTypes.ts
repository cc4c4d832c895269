import type { SalesType } from '~/graphql/enums';

/** What the club offers, as its lists ask for it. */
export const offerTypes = [
  'cashback_absolute',
  'points',
  'general',
  'takepay',
  'cashback_percentage',
  'combo',
  'percentage',
] as const satisfies SalesType[];
