/*
 * Checks which special price a product gets for its quantity in the cart, and how much the club's
 * price saves. The fixtures spread one base product, so each differs from it only in its offers.
 */
import type { CatalogueProduct, ProductVariant } from './product';
import { clubSaving, specialPrices } from './productOffers';

const product: CatalogueProduct = { id: '1', name: 'Leite', price: 10 };
const club = {
  ...product,
  clubSale: { price: 10, priceWithDiscount: 8, minimunQuantity: 2, maximunQuantity: 5 },
};
/**
 * Without a minimum, one unit is enough, so the club price shows even before the product is in the
 * cart.
 */
const fromOne = { ...product, clubSale: { price: 10, priceWithDiscount: 8, maximunQuantity: 5 } };
const tiers = { ...product, wholesale: [{ minimunQuantity: 3, price: 9 }] };
/**
 * The regular price here is the 9.5 in `clubSale`, not the 10 in `price`. Compared with 10, the
 * reduced price would pass for a wholesale price below the first tier.
 */
const allAtOnce = { ...tiers, priceWithDiscount: 9.5, clubSale: { price: 9.5, priceWithDiscount: 8 } };
const half: ProductVariant = { id: '1-2', name: 'Metade', percentage: 50, default: false };

const none = { wholeSalePrice: null, clubSalePrice: null };

test.each<[string, CatalogueProduct, number, ProductVariant | undefined, object]>([
  ['no offer', product, 3, undefined, none],
  ['too few for the club price', club, 1, undefined, none],
  ['not in the cart, and more than one needed', club, 0, undefined, none],
  ['not in the cart, and one is enough', fromOne, 0, undefined, { ...none, clubSalePrice: 8 }],
  ['enough for the club price', club, 5, undefined, { ...none, clubSalePrice: 8 }],
  ['more than the club price is for', club, 6, undefined, none],
  ['a variant, for which the club price is still the full one', club, 3, half, { ...none, clubSalePrice: 8 }],
  ['below the first tier', tiers, 2, undefined, none],
  ['a club price, which doesn’t hold beside wholesale tiers', { ...club, ...tiers }, 2, half, none],
  ['below the first tier of a product that is also reduced', allAtOnce, 2, undefined, none],
  ['a tier is reached', tiers, 3, half, { ...none, wholeSalePrice: 9 }],
])('special prices: %s', (_, offered, quantity, variant, prices) => {
  // A quantity of 0 stands for a product without a cart line, which `specialPrices` treats
  // separately.
  const line = quantity ? { quantity } : undefined;
  expect(specialPrices(offered, line, variant)).toEqual(prices);
});

// The first saving is 2 on each of 5 units, not 7, which makes 10. The second is 2 × 3 × 50%,
// which makes 3.
test('the club’s price saves on no more than its maximum quantity, and on a variant only its share', () => {
  expect(clubSaving(club, 7)).toBe(10);
  expect(clubSaving(club, 3, 50)).toBe(3);
  expect(clubSaving(product, 3)).toBe(0);
  expect(clubSaving({ ...club, ...tiers }, 3)).toBe(0);
});
