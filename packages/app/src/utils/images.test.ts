/*
 * Checks that pictures shrink in proportion to fit, and that the placeholder carries its picture's
 * measurements.
 */
import { imageDimension, shimmerWebImage } from './images';

// In the second row the height limit gives 200 × 100, then the width limit 150 × 75. The third
// picture is smaller than both limits and isn't enlarged.
test.each([
  [400, 200, 100, 0, { width: 200, height: 100 }],
  [400, 200, 100, 150, { width: 150, height: 75 }],
  [40, 20, 100, 150, { width: 40, height: 20 }],
])('a picture of %p × %p fits under %p and beside %p', (width, height, maxHeight, maxWidth, shown) => {
  expect(imageDimension(width, height, maxHeight, maxWidth)).toEqual(shown);
});

test('the placeholder has the size of its picture', () => {
  const [type, data] = shimmerWebImage({ w: 96, h: 96 }).split(',');
  expect(type).toBe('data:image/svg+xml;base64');
  // `[^]*` also matches line breaks, which the SVG contains.
  expect(atob(data)).toMatch(/^<svg width="96" height="96"[^]*from="-96" to="96"/);
});
