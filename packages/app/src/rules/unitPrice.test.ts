/*
 * Checks `unitPrice` against tables that map a quantity to the expected unit price, so one product
 * is tried at and around its limits. A separate test covers a variant's percentage and the missing
 * product.
 */
import { unitPrice, type PricedProduct } from './unitPrice';

/**
 * The 99 is expected nowhere: a club offer's own `price` replaces it even where the club discount
 * doesn't apply.
 */
const club = (clubSale: PricedProduct['clubSale']): PricedProduct => ({ price: 99, clubSale });
const bothBounds = club({ price: 10, priceWithDiscount: 8, minimunQuantity: 2, maximunQuantity: 5 });
const upToTwo = club({ price: 9, priceWithDiscount: 7, maximunQuantity: 2 });
const fromThree = club({ price: 9, priceWithDiscount: 7, minimunQuantity: 3 });
const tiers: PricedProduct = {
  price: 10,
  wholesale: [
    { minimunQuantity: 3, price: 9 },
    { minimunQuantity: 6, price: 8.5 },
  ],
};

describe('the price of one unit', () => {
  // Averages round up to the next cent: seven units with `bothBounds` cost 5 × 8 + 2 × 10 = 60,
  // and 60 / 7 = 8.571… becomes 8.58.
  test.each<[string, PricedProduct, Record<number, number>]>([
    ['regular', { price: 10, priceWithDiscount: 0 }, { 0: 10, 4: 10 }],
    ['discounted', { price: 10, priceWithDiscount: 8.5 }, { 1: 8.5 }],
    ['club, with both bounds', bothBounds, { 1: 10, 2: 8, 5: 8, 6: 8.34, 7: 8.58, 10: 9 }],
    ['club, up to two', upToTwo, { 0: 7, 2: 7, 3: 7.67, 4: 8 }],
    ['club, from three', fromThree, { 1: 9, 2: 9, 3: 7 }],
    ['wholesale', tiers, { 2: 10, 3: 9, 5: 9, 6: 8.5 }],
    ['wholesale, listed backwards', { ...tiers, wholesale: [...tiers.wholesale!].reverse() }, { 6: 9 }],
    ['wholesale with a club price', { ...bothBounds, wholesale: tiers.wholesale }, { 2: 10, 3: 9 }],
    [
      'an average that is whole cents',
      club({ price: 1.2, priceWithDiscount: 1, maximunQuantity: 1 }),
      { 2: 1.1 },
    ],
  ])('%s', (_, product, prices) => {
    // Object keys arrive as strings, hence `Number`. Comparing pairs makes a failure name its
    // quantity.
    for (const [quantity, price] of Object.entries(prices))
      expect([quantity, unitPrice(product, Number(quantity))]).toEqual([quantity, price]);
  });

  test('a variant costs its share, halves rounded up', () => {
    expect(unitPrice(bothBounds, 3, 50)).toBe(4);
    expect(unitPrice(bothBounds, 6, 50)).toBe(4.17);
    expect(unitPrice({ price: 1.15 }, 1, 50)).toBe(0.58);
    expect(unitPrice(undefined, 3)).toBe(0);
  });
});
