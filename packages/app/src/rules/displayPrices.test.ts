/*
 * Checks which price a product page shows as regular and which as reduced, for club, wholesale and
 * halved variants, where 0 means no reduced price.
 */
import { displayPrices } from './displayPrices';

const club = { price: 9, priceWithDiscount: 7 };
const none = {};

// In the row "club, out of reach" the club's 9 replaces 10, and the product's own 8.5 gives way to
// 0.
test.each<[string, Parameters<typeof displayPrices>, price: number, priceWithDiscount: number]>([
  ['regular', [{ price: 10 }, none], 10, 0],
  ['reduced', [{ price: 10, priceWithDiscount: 8.5 }, none], 10, 8.5],
  ['half of a wholesale tier', [{ price: 10 }, { wholeSalePrice: 8, clubSalePrice: null }, 50], 5, 4],
  ['club, out of reach', [{ price: 10, priceWithDiscount: 8.5, clubSale: club }, none], 9, 0],
  ['half of a club price', [{ price: 10, clubSale: club }, { clubSalePrice: 7 }, 50], 4.5, 3.5],
  ['a cent that is halved', [{ price: 1.15 }, none, 50], 0.58, 0],
])('%s', (_, given, price, priceWithDiscount) => {
  expect(displayPrices(...given)).toEqual({ price, priceWithDiscount });
});
