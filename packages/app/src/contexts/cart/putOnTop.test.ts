/*
 * Checks which quantity a line gets when the cart holds another one than the customer saw.
 */
import { putOnTop } from './putOnTop';

// Sent taps count as arrived only between `seen` and `wanted`: 0 is outside 4 to 5, so 0 + 5 - 4
// gives 1.
it.each<[string, number, [seen: number, wanted: number, isSent?: boolean], number]>([
  ['in the cart that the customer saw', 4, [4, 5], 5],
  ['in an ordered cart', 0, [4, 5], 1],
  ['for less, in an ordered cart', 0, [4, 3], 0],
  ['for less, where another device has added some', 6, [4, 3], 5],
  ['that was sent and has arrived', 5, [4, 5, true], 5],
  ['that was sent, before another one', 5, [4, 7, true], 7],
  ['that was sent before an order', 0, [4, 5, true], 1],
  ['by weight', 0.3, [0.1, 0.3], 0.5],
])('a tap %s', (_, held, [seen, wanted, isSent = false], quantity) => {
  expect(putOnTop(held, { seen, wanted, isSent })).toBe(quantity);
});
