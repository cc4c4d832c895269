/*
 * Checks the warning for carts below and at the minimum, and for a delivery type that the store
 * doesn't offer.
 */
import { minimumOrderWarning, type OfferedType } from './minimumOrder';

const offered: OfferedType[] = [
  { deliveryType: 'DELIVERY', minPrice: 50 },
  { deliveryType: 'PICK_UP', minPrice: null },
];
const notOffered = 'A forma de entrega escolhida não está disponível nesta loja.';

// In the patterns the missing amount comes first: 49.99 of 50 lacks 0.01, and an undefined value
// counts as 0, so all 50 are lacking.
test.each([
  ['a cent short', offered, 'DELIVERY', 49.99, expect.stringMatching(/R\$ 0,01 .*R\$ 50,00/)],
  ['just enough', offered, 'DELIVERY', 50, undefined],
  ['an empty cart', offered, 'DELIVERY', undefined, expect.stringMatching(/R\$ 50,00 .*R\$ 50,00/)],
  ['no minimum', offered, 'PICK_UP', 0, undefined],
  ['a type that the store lacks', offered.slice(1), 'DELIVERY', 80, notOffered],
  ['no type', offered, null, 80, notOffered],
] as const)('%s', (_, types, chosen, value, warning) =>
  expect(minimumOrderWarning(types, chosen, value)).toEqual(warning),
);
