/*
 * Places menus and tips around a button of 40 by 30 in a window of 390 by 844, and compares the
 * sides they are given.
 */
import { placeOfMenu, placeOfTip, type Frame } from './placement';

const window = { width: 390, height: 844 };
const button = (x: number, y: number): Frame => ({ x, y, width: 40, height: 30 });

// Below the button, `top` is 100 + 30 + 4 = 134, and `right` is 390 - 40 - 300 = 50. From y 780
// the menu would end at 814 + 120 = 934, past 844, so it moves up to 780 - 120 - 4 = 656.
test.each([
  ['under its right edge', button(300, 100), {}, { top: 134, right: 50 }],
  ['under its left edge', button(300, 100), { toRight: true }, { top: 134, left: 300 }],
  ['16 from the right edge of the screen', button(300, 100), { isHeader: true }, { top: 134, right: 16 }],
  [
    '16 from the left edge of the screen',
    button(300, 100),
    { isHeader: true, toRight: true },
    { top: 134, left: 16 },
  ],
  ['above, where it would leave the screen', button(300, 780), {}, { top: 656, right: 50 }],
])('a menu hangs %s', (_, from, side, expected) => {
  expect(placeOfMenu(from, { width: 200, height: 120 }, window, side)).toEqual(expected);
});

test.each([
  ['above, centred', button(175, 400), 100, { top: 356, left: 145 }],
  ['to the right at the top of the screen', button(40, 10), 100, { top: 8, left: 84 }],
  ['to the left at the right edge', button(345, 400), 100, { top: 395, left: 241 }],
  ['in the corner when it fits nowhere', button(175, 10), 380, { top: 0, left: 0 }],
])('a tip stands %s', (_, trigger, width, expected) => {
  expect(placeOfTip(trigger, { width, height: 40 }, window)).toEqual(expected);
});
