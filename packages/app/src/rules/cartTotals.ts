export interface CartLine {
  quantity: number;
  price: number;
  discount?: number | null;
  product: { initialWeight?: number | null };
}

interface CartCharges {
  /** The service charge, as a percentage of the items' price. */
  ecommerceFee?: number;
  /** A coupon takes off either a percentage of the items' price or a fixed amount. */
  couponPercentage?: number;
  couponAmount?: number;
  minimumCouponValue?: number;
}

export const roundToCents = (value: number) => Math.round(Number((value * 100).toFixed(6))) / 100;

export const lineTotal = ({ price, discount, quantity }: Omit<CartLine, 'product'>) =>
  roundToCents((price - (discount ?? 0)) * quantity);

/** Counts the units. A product sold by weight counts as one, whatever it weighs. */
const countItems = (lines: CartLine[]) =>
  lines.reduce((count, { quantity, product }) => count + (product.initialWeight ? 1 : quantity), 0);

/** Whether the items reach the minimum of an order or of a coupon. Service charge and discounts don't count. */
export const reachesMinimum = (cartTotalValue: number, minimum?: number | null) =>
  cartTotalValue >= (minimum ?? 0);

/** The totals of a cart. A coupon never takes off more than the items cost. */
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
