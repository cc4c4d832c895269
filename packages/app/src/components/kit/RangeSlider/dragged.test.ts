import { dragged } from './dragged';

test.each([
  ['one end goes as far as the other', [10, 30], 'from', 25, [30, 30]],
  ['or as far as the line', [10, 30], 'to', 99, [10, 50]],
  ['from one spot they part downwards', [30, 30], 'to', -4.6, [25, 30]],
  ['and upwards', [30, 30], 'from', 5, [30, 35]],
  ['at the upper end, too', [50, 50], 'to', -50, [5, 50]],
] as const)('%s', (_, range, end, change, expected) => {
  expect(dragged(range, end, change, [5, 50])).toEqual(expected);
});
