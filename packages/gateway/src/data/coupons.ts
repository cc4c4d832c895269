export interface ShopCoupon {
  code: string;
  /** Discount on the items, in percent. */
  percentage?: number;
  amount?: number;
  freeShipping?: boolean;
  /** The items must be worth at least this much. */
  minimum?: number;
  expired?: boolean;
}

export const shopCoupons: ShopCoupon[] = [
  { code: 'FEIRA10', percentage: 10, minimum: 50 },
  { code: 'BEMVINDO', amount: 15, minimum: 80 },
  { code: 'FRETEGRATIS', freeShipping: true },
  { code: 'NATAL25', percentage: 25, expired: true },
];
