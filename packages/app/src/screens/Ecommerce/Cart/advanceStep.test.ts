/*
 * Checks which step advanceStep returns for a complete order and for orders that lack something.
 * Each case gives a name, the fields that differ from the complete order, and the expected step.
 */
import { advanceStep } from './advanceStep';

/**
 * Passes every check, so a case has to state only its difference. The type is taken from the
 * function because Order isn't exported.
 */
const order: Parameters<typeof advanceStep>[0] = {
  cart: { storeId: '7001', cartTotalValue: 80 },
  store: { ecommerceId: '7001', logisticType: 'geo' },
  deliveryType: 'DELIVERY',
  address: { id: 'home', coordinates: { lat: -22.9, lng: -47 } },
};
/**
 * The id is kept, so the address counts as chosen and only its position is missing.
 */
const unknownPoint = { id: 'home', coordinates: { lat: 0, lng: 0 } };

// Changes replace whole top-level fields, so a changed cart has to repeat both of its values. The
// case without a cart also lacks an address, which shows that filling the cart comes first.
test.each<[string, Partial<typeof order>, ReturnType<typeof advanceStep>]>([
  ['everything in place', {}, 'saveDelivery'],
  ['no cart yet', { cart: undefined, address: null }, 'fillCart'],
  ['nothing to pay for', { cart: { storeId: '7001', cartTotalValue: 0 } }, 'fillCart'],
  ['no address', { address: null }, 'chooseAddress'],
  ['an address that was never saved', { address: { ...unknownPoint, id: '' } }, 'chooseAddress'],
  ['no address for a pick-up', { address: null, deliveryType: 'PICK_UP' }, 'saveDelivery'],
  ['a cart of another store', { cart: { storeId: '7002', cartTotalValue: 80 } }, 'moveCart'],
  ['no store', { store: undefined }, 'moveCart'],
  ['an address without a position', { address: unknownPoint }, 'confirmPoint'],
  ['the same for a pick-up', { address: unknownPoint, deliveryType: 'PICK_UP' }, 'saveDelivery'],
  [
    'the same if the store delivers by postal code',
    { address: { id: 'home', coordinates: null }, store: { ecommerceId: '7001', logisticType: 'zip_code' } },
    'saveDelivery',
  ],
])('%s', (_, change, step) => expect(advanceStep({ ...order, ...change })).toBe(step));
