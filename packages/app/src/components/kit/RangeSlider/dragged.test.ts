/*
 * Drags one end of a range on a line from 5 to 50; fractions are rounded, so 30 - 4.6 = 25.4
 * becomes 25.
 */
import { dragged } from './dragged';

test.each([
  ['an end stops at the other end', [10, 30], 'from', 25, [30, 30]],
  ['an end stops at the end of the line', [10, 30], 'to', 99, [10, 50]],
  ['of two equal ends, a drag downwards moves the lower one', [30, 30], 'to', -4.6, [25, 30]],
  ['of two equal ends, a drag upwards moves the upper one', [30, 30], 'from', 5, [30, 35]],
  ['two ends at the upper limit can still be dragged down', [50, 50], 'to', -50, [5, 50]],
] as const)('%s', (_, range, end, change, expected) => {
  expect(dragged(range, end, change, [5, 50])).toEqual(expected);
});
