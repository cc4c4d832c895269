/**
 * English texts for the savings summary, the purchase history behind it and the green coupon
 * totals. Placeholders are written both with and without inner spaces; i18next trims the name, so
 * {{ name }} and {{name}} take the same value.
 */
export const economizer = {
  header: {
    title: 'Savings meter',
    subtitle: 'By shopping at {{ name }} you managed to save:',
    total_saved: 'TOTAL SAVED',
  },
  empty_screen: {
    title: 'No purchases have been made in this store',
    subtitle: 'Take a look at the club offers and shop at the physical store to see how much you save.',
  },
  purchases_with_date: '{{purchases}} PURCHASES UNTIL {{date}}',
  purchase_discount_label: 'You saved:',
};

export const economizerDetails = {
  title: 'Purchase history',
  order: 'Order {{id}} - {{date}}',
  labels: {
    subtotal: 'Subtotal',
    saved: 'Amount saved',
    total: 'Total',
  },
  table_header: 'Products',
  table_item: {
    discount: '{{ discount }} off',
  },
};

/**
 * The achievement captions hold no number, so the figure has to be drawn beside them. coupons and
 * coupons_plural are a pair chosen by count: 1 gives "1 coupon", 3 gives "3 coupons".
 */
export const greenCoupon = {
  title: 'My coupons',
  achievements: {
    title: 'With the Green Coupon the Supermarket {{store}} already preserved:',
    trees: 'trees saved',
    water: 'liters of water saved',
    co2: 'grams of CO₂ neutralized',
    gas: 'ml of oil saved',
    total: 'green coupons issued',
  },
  no_coupons: 'There are no coupons to show',
  coupons: '{{count}} coupon',
  coupons_plural: '{{count}} coupons',
};
