import { totalsOf } from './totalsOf';

type Amounts = Parameters<typeof totalsOf>[0];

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
])('%j', (cart, lines) => {
  const shown = totalsOf(cart).filter(({ hide }) => !hide);
  expect(
    shown.map(({ label, value, showMinusSign }) => `${label} ${showMinusSign ? '-' : ''}${value}`),
  ).toEqual(lines);
});
