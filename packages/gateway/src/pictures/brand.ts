import type { Brand } from '../data/retailers';
import { drawEmblem } from './emblems';
import { bold } from './lettering';
import { svg } from './svg';

const wordSize = 30;
const wordSpacing = -1.2;
const word = (name: string) => name.toLowerCase();
const logoWidth = (name: string) => Math.ceil(46 + bold().width(word(name), wordSize, wordSpacing) + 2);

const logoParts = ({ name, emblem }: Brand, main: string, accent: string, ground: string) =>
  `${drawEmblem(emblem, { main, accent, ground })}
   <path d="${bold().outline(word(name), 46, 30, wordSize, wordSpacing)}" fill="${main}"/>`;

/**
 * The brand's emblem and name, for a background in its primary colour. The app's header shows the logo at full height,
 * so the margin is part of the picture.
 */
export const drawLogo = (brand: Brand) =>
  svg(
    logoWidth(brand.name),
    56,
    `<g transform="translate(0 8)">
     ${logoParts(brand, brand.palette.primaryText, brand.palette.secondary, brand.palette.primary)}</g>`,
  );

/** The round badge for maps and offers. */
export const drawBadge = ({ emblem, palette }: Brand) =>
  svg(
    64,
    64,
    `<circle cx="32" cy="32" r="32" fill="${palette.primary}"/><g transform="translate(13 12) scale(.95)">
     ${drawEmblem(emblem, { main: palette.primaryText, accent: palette.secondary, ground: palette.primary })}</g>`,
  );

/** The tile on which a customer taps to choose one of the retailer's flags. */
export function drawFlagTile(brand: Brand) {
  const { palette } = brand;
  const scale = Math.min(1.3, 290 / logoWidth(brand.name));
  const left = (342 - logoWidth(brand.name) * scale) / 2;
  return svg(
    342,
    144,
    `<rect width="342" height="144" fill="${palette.primary}"/>
     <circle cx="300" cy="150" r="92" fill="${palette.primaryDark}" opacity=".45"/>
     <g transform="translate(${left.toFixed(1)} ${(72 - 20 * scale).toFixed(1)}) scale(${scale.toFixed(3)})">
     ${logoParts(brand, palette.primaryText, palette.secondary, palette.primary)}</g>`,
  );
}
