/*
 * Checks the totals of a cart with a fee and a percentage coupon, a coupon larger than the cart,
 * and an empty cart.
 */
import { cartTotals, type CartLine } from './cartTotals';

const line = (price: number, quantity: number, initialWeight?: number): CartLine => ({
  price,
  quantity,
  product: { initialWeight },
});

test('a cart adds up its lines, its service charge and its coupon', () => {
  // The lines cost 65.80 + 7.79 + 29.94 + 7.90 = 111.43. The units are 2 + 1 + 6 + 1 = 10, as the
  // weighed product counts once.
  const lines = [line(32.9, 2), line(6.49, 1.2, 0.5), line(4.99, 6), line(7.9, 1)];
  const tenPercent = { ecommerceFee: 2, couponPercentage: 10 };
  expect(cartTotals(lines, tenPercent)).toEqual({
    quantityOfItems: 10,
    cartTotalValue: 111.43,
    ecommerceFeeValue: 2.23,
    couponDiscountValue: 11.14,
    subTotal: 102.52,
  });
  expect(cartTotals([line(5, 1)], { couponAmount: 20 })).toMatchObject({
    couponDiscountValue: 5,
    subTotal: 0,
  });
  expect(cartTotals([])).toMatchObject({ quantityOfItems: 0, subTotal: 0 });
});
