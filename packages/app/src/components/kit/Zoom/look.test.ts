/*
 * Checks the arithmetic of enlarging and of staying inside the frame with plain numbers, without
 * rendering.
 */
import { insideFrame, enlarge, wholePicture } from './look';

const frame = { width: 400, height: 600 };

test('the point between the fingers stays in its place', () => {
  const twice = enlarge(wholePicture, 2, { x: 100, y: -50 });
  expect(twice).toEqual({ scale: 2, x: -100, y: 50 });
  expect(enlarge(twice, 0.5, { x: 100, y: -50 })).toEqual(wholePicture);
});

test('a picture becomes four times as large at most, and never leaves its frame', () => {
  expect(enlarge(wholePicture, 9, { x: 0, y: 0 }).scale).toBe(4);
  // At scale 2 the limits are 400 * (2 - 1) / 2 = 200 sideways and 300 up or down.
  expect(insideFrame({ scale: 2, x: 900, y: -900 }, frame)).toEqual({ scale: 2, x: 200, y: -300 });
  expect(insideFrame({ scale: 1, x: 30, y: 30 }, frame)).toEqual(wholePicture);
});
