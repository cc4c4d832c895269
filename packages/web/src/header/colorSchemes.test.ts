/*
 * Checks which color names the three bars choose for a header scheme combined with a general
 * composition.
 */
import { headerBottomColors, headerMiddleColors, headerTopColors } from './colorSchemes';

// In each row the two schemes come first, then the expected colors of store line, cart and
// departments. In the MINIMAL rows the cart stays secondary, while the other two vary with the
// general scheme.
test.each([
  ['PRIMARY', 'PRIMARY', 'client.primary.color', 'client.secondary.color', 'client.secondary.color'],
  ['SECONDARY', 'PRIMARY', 'client.secondary.color', 'client.primary.color', 'client.primary.color'],
  ['MINIMAL', 'PRIMARY', 'client.primary.color', 'client.secondary.color', 'client.primary.color'],
  ['MINIMAL', 'SECONDARY', 'client.secondary.color', 'client.secondary.color', 'client.secondary.color'],
  ['MINIMAL', 'MINIMAL', 'gray.700', 'client.secondary.color', 'client.primary.color'],
] as const)('%s with a general %s: store line, cart and departments', (scheme, general, ...colors) => {
  expect([
    headerTopColors(scheme, general).color,
    headerMiddleColors(scheme).cart.color,
    headerBottomColors(scheme, general).categoryButton.color,
  ]).toEqual(colors);
});
