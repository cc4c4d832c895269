/*
 * Checks the finished Portuguese sentences of `participationOf`, so that the choice of the message
 * key and the values put into it are tested together.
 */
import { participationOf } from './participation';

test.each([
  ['BY_COUPON_TOTAL_VALUE', 50, null, 0, 'Você recebe um cupom a cada R$ 50,00 em compras.'],
  ['BY_SELECTED_ITEMS_QUANTITY', 3, null, 0, /a cada 3 unidades/],
  ['BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT', 50, 'ADD', 1, /ganhe 1 números da sorte extras/],
  ['BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT', 50, 'MULTIPLY', 2, /ganhe 2 vezes mais/],
  ['BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT', 50, 'MULTIPLY', 1, /ganhe 1 número da sorte\./],
  ['BY_COUPON_TOTAL_VALUE_PARTICIPANT_PRODUCT', 80, null, 0, /acima de R\$ 80,00/],
] as const)('%s tells how to take part', (type, value, acceleration_operation, acceleration_value, text) => {
  // The limit of one number per coupon matters only to the PARTICIPANT_PRODUCT row, which gets its
  // `_individual` sentence through it.
  const rules = { type, value, acceleration_operation, acceleration_value, products: [] };
  expect(participationOf({ rules, max_numbers_per_coupon: 1 })).toMatch(text);
});
