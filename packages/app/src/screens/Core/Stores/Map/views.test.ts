/*
 * Checks the centre and span of the opening view, from no stores at all to stores around the
 * equator.
 */
import { firstView } from './views';

const at = (lat: number, lng: number) => ({ lat, lng });
const campinas = at(-22.9, -47.06);

// With a customer the difference counts 2.5 times: 0.2 degrees to the nearest store gives 0.5.
// Without one it counts 1.5 times.
test.each([
  ['no store', [], campinas, undefined],
  ['one store', [campinas], null, [-22.9, -47.06, 0.02]],
  ['a store at the customer’s door', [campinas], campinas, [-22.9, -47.06, 0.02]],
  ['the customer and the nearest store', [at(-22.7, -46.96), at(-20, -40)], campinas, [-22.9, -47.06, 0.5]],
  ['the stores around their middle', [at(0, 10), at(0, 11), at(0, 12)], null, [0, 11, 1.5]],
  ['both sides of the equator', [at(-3, 10), at(3, 10), at(0, 10)], null, [0, 10, 4.5]],
])('the map opens on %s', (_, stores, customer, view) => {
  const { start, span } = firstView(stores, customer) ?? {};
  // Adding 0 turns -0 into 0, which `toEqual` tells apart.
  const numbers = start && [start.lat, start.lng, span!].map((number) => Number(number.toFixed(3)) + 0);
  expect(numbers).toEqual(view);
});
