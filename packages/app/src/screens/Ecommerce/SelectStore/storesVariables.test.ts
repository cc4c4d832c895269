/*
 * Checks which position and postal code the store query gets for each kind of route parameters.
 */
import { storesVariables } from './storesVariables';

const campinas = { latitude: '-22.9', longitude: '-47.06' };
const point = { lat: -22.9, lng: -47.06 };

// Without a type, an address is ignored. With 'postalCode', a latitude of 0 becomes the
// one-character text '0', so it counts as no position and null is expected.
test.each([
  [{}, null, null],
  [{ ...campinas, postalCode: '13010-161' }, null, null],
  [{ type: 'coord', ...campinas }, point, null],
  [{ type: 'coord' }, { lat: 0, lng: 0 }, null],
  [{ type: 'postalCode', postalCode: '13010-161', ...campinas }, point, '13010-161'],
  [{ type: 'postalCode', postalCode: '13010-161', latitude: 0, longitude: 0 }, null, '13010-161'],
  [{ type: 'postalCode' }, null, ''],
] as const)('%o', (params, coordinates, postalCode) => {
  expect(storesVariables(params)).toEqual({ pickup: true, coordinates, postalCode });
});
