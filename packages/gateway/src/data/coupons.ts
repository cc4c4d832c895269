export interface ShopCoupon {
  code: string;
  /** Share of the items that it takes off, in percent. */
  percentage?: number;
  amount?: number;
  freeShipping?: boolean;
  /** The smallest value of the items for which it holds. */
  minimum?: number;
  expired?: boolean;
}

export const shopCoupons: ShopCoupon[] = [
  { code: 'FEIRA10', percentage: 10, minimum: 50 },
  { code: 'BEMVINDO', amount: 15, minimum: 80 },
  { code: 'FRETEGRATIS', freeShipping: true },
  { code: 'NATAL25', percentage: 25, expired: true },
];
