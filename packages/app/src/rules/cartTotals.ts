export interface CartLine {
  quantity: number;
  price: number;
  discount?: number | null;
  product: { initialWeight?: number | null };
}

interface CartCharges {
  /** Service charge in percent of the items. */
  ecommerceFee?: number;
  /** A coupon takes off a share of the items or an amount. */
  couponPercentage?: number;
  couponAmount?: number;
  minimumCouponValue?: number;
}

export const roundToCents = (value: number) => Math.round(Number((value * 100).toFixed(6))) / 100;

export const lineTotal = ({ price, discount, quantity }: Omit<CartLine, 'product'>) =>
  roundToCents((price - (discount ?? 0)) * quantity);

/** Units; a product sold by weight counts once, whatever it weighs. */
export const countItems = (lines: CartLine[]) =>
  lines.reduce((count, { quantity, product }) => count + (product.initialWeight ? 1 : quantity), 0);

/** A smallest value, of an order or for a coupon, is held against the items alone: no service charge, no discount. */
export const reachesMinimum = (cartTotalValue: number, minimum?: number | null) =>
  cartTotalValue >= (minimum ?? 0);

/** The sums under a cart. A coupon never takes off more than the items cost. */
export function cartTotals(
  lines: CartLine[],
  { ecommerceFee = 0, couponPercentage = 0, couponAmount = 0, minimumCouponValue }: CartCharges = {},
) {
  const cartTotalValue = roundToCents(lines.reduce((sum, line) => sum + lineTotal(line), 0));
  const ecommerceFeeValue = roundToCents((cartTotalValue * ecommerceFee) / 100);
  const discount = couponPercentage ? (cartTotalValue * couponPercentage) / 100 : couponAmount;
  const couponDiscountValue = reachesMinimum(cartTotalValue, minimumCouponValue)
    ? roundToCents(Math.min(discount, cartTotalValue))
    : 0;
  return {
    quantityOfItems: countItems(lines),
    cartTotalValue,
    ecommerceFeeValue,
    couponDiscountValue,
    subTotal: roundToCents(cartTotalValue + ecommerceFeeValue - couponDiscountValue),
  };
}
