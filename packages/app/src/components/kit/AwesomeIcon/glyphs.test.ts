/*
 * Checks which character and font an icon name leads to: current names, older names, and the
 * fallback for names or types that a font lacks.
 */
import { glyphOf, type IconName, type IconType } from './glyphs';

const solid = 'FontAwesome6Free-Solid';

test.each<[icon: string | undefined, type: IconType, drawnAs: IconName, fontFamily: string]>([
  ['xmark', 'solid', 'xmark', solid],
  // older names of the same icons
  ['times', 'solid', 'xmark', solid],
  ['search', 'solid', 'magnifying-glass', solid],
  ['info-circle', 'solid', 'circle-info', solid],
  ['shopping-cart', 'solid', 'cart-shopping', solid],
  ['clock', 'regular', 'clock', 'FontAwesome6Free-Regular'],
  ['whatsapp', 'brands', 'whatsapp', 'FontAwesome6Brands-Regular'],
  // icons that the font lacks
  ['whatsapp', 'solid', 'circle-exclamation', solid],
  ['cart-shopping', 'regular', 'circle-exclamation', solid],
  ['no-such-icon', 'solid', 'circle-exclamation', solid],
  [undefined, 'solid', 'circle-exclamation', solid],
  ['xmark', 'duotone' as IconType, 'circle-exclamation', solid],
])('%s (%s) is drawn as %s', (icon, type, drawnAs, fontFamily) => {
  // The expected character is itself looked up, under the name in the third column, so the table
  // needs no character codes. For the regular clock it comes from the solid font, which also
  // checks that both fonts use the same code for it.
  expect(glyphOf(icon, type)).toEqual({
    character: glyphOf(drawnAs, type === 'brands' ? type : 'solid').character,
    fontFamily,
  });
});
