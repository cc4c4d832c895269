/*
 * Checks which lines make up the totals of a cart and of an order, and with which values. `read`
 * turns the visible lines into short texts, so a line that is wrongly shown, hidden or reordered
 * fails the comparison.
 */
import { orderTotalsOf, totalsOf } from './totalsOf';

type Amounts = Parameters<typeof totalsOf>[0];
type Costs = Parameters<typeof totalsOf>[1];

const read = (lines: ReturnType<typeof totalsOf>) =>
  lines
    .filter(({ hide }) => !hide)
    .map(({ label, value, showMinusSign }) => `${label} ${showMinusSign ? '-' : ''}${value}`);

// The percentage only goes into the label and the amount is a separate field, so a coupon of 0%
// can still take off 15.
test.each<[Amounts, string[]]>([
  [undefined, ['Valor dos itens 0']],
  [{ cartTotalValue: 50, ecommerceFee: 0, ecommerceFeeValue: 0 }, ['Valor dos itens 50']],
  [
    { cartTotalValue: 50, ecommerceFee: 2, ecommerceFeeValue: 1 },
    ['Valor dos itens 50', 'Taxa de serviço(2%) 1'],
  ],
  [
    { cartTotalValue: 50, couponPercentage: 10, couponDiscountValue: 5 },
    ['Valor dos itens 50', 'Cupom de desconto(10%) -5'],
  ],
  [
    { cartTotalValue: 50, couponPercentage: 0, couponDiscountValue: 15 },
    ['Valor dos itens 50', 'Cupom de desconto -15'],
  ],
  [{ cartTotalValue: 50, freeShippingCoupon: true }, ['Valor dos itens 50', 'Frete Grátis']],
])('a cart with %j', (cart, lines) => expect(read(totalsOf(cart))).toEqual(lines));

/**
 * The cart already has a shipping cost, but it stays hidden until `withShipping` is set, and a
 * free shipping coupon replaces it.
 */
const shipping = { cartTotalValue: 50, shippingCost: 9 };

test.each<[Amounts, Costs, string[]]>([
  [shipping, {}, ['Valor dos itens 50']],
  [
    shipping,
    { schedulingFee: 2.9, withShipping: true },
    ['Valor dos itens 50', 'Agendamento 2.9', 'Frete 9'],
  ],
  [{ ...shipping, freeShippingCoupon: true }, { withShipping: true }, ['Valor dos itens 50', 'Frete Grátis']],
])('a step with %j and %j', (cart, costs, lines) => expect(read(totalsOf(cart, costs))).toEqual(lines));

const explain = { shipping: jest.fn(), coupon: jest.fn() };

test.each<[Parameters<typeof orderTotalsOf>[0], string[]]>([
  [null, ['Subtotal produtos 0', 'Agendamento 0']],
  [
    {
      deliveryType: 'DELIVERY',
      valueOfItemsBeforeSeparation: 50,
      valueOfItemsAfterSeparation: 48.5,
      shippingCost: 11.9,
      scheduleCost: 2.9,
      couponDiscount: { name: 'FEIRA10', value: 5, shippingFree: false },
      fee: 1,
    },
    ['Subtotal produtos 48.5', 'Agendamento e frete 14.8', 'Cupom de desconto -5', 'Taxa de conveniência 1'],
  ],
])('an order’s %j', (order, lines) => expect(read(orderTotalsOf(order, explain))).toEqual(lines));
