/*
 * Draws the pages of a retailer's flyer as SVG. `drawFlyerPage` finds the flyer by its key and
 * draws either the cover or a heading with a grid of products. `drawCell` draws one product with
 * its picture, name and price, and `lines` fits the name into the cell. Texts are measured before
 * they are drawn, because outlines have no alignment of their own and must be centred by
 * calculation.
 */
import { currency } from '~/utils/currency';
import { inks, type Banner } from '../data/banners';
import { flyers } from '../data/flyers';
import type { Brand } from '../data/retailers';
import { drawEmblem } from './emblems';
import { bold, semibold } from './lettering';
import { drawFoods, svg } from './svg';

/**
 * The grid depends on this size: three columns end at 378 and three rows at 540, which leaves a
 * margin of 12 and room for nine products.
 */
const width = 390;
const height = 552;

/** Breaks a name into two short lines. What doesn't fit is left out. */
function lines(name: string): string[] {
  // The first row starts empty, and `trim` removes the space that would otherwise precede its
  // first word.
  const rows = [''];
  const words = name.replace(/ (\S+)$/, '\u00a0$1').split(' '); // the last two words stay together
  for (const word of words) {
    const longer = `${rows.at(-1)} ${word}`.trim();
    if (semibold().width(longer, 10) <= 104) rows[rows.length - 1] = longer;
    else rows.push(word);
  }
  // A name that fits on one row gets an empty second one, and a third row is dropped.
  const [first, second = ''] = rows;
  return [first, second];
}

function drawCell(
  { name, picture, now, price }: (typeof flyers)[number]['pages'][number]['models'][number],
  index: number,
  { palette, name: retailer }: Brand,
) {
  // Index 4 is the second column of the second row: x = 12 + 124 = 136 and y = 92 + 152 = 244.
  const x = 12 + (index % 3) * 124;
  const y = 92 + Math.floor(index / 3) * 152;
  // `now` takes precedence over `price`, even when it is 0.
  const label = currency(now ?? price);
  const labelWidth = bold().width(label, 15, -0.3);
  return `<rect x="${x}" y="${y}" width="118" height="144" rx="8" fill="#fff"/>
    ${drawFoods([[picture, x + 27, y + 6, 64]])}
    <g fill="#2D3748">${lines(name.replace('{marca}', retailer))
      .map(
        (line, row) =>
          `<path d="${semibold().outline(line, x + 59 - semibold().width(line, 10) / 2, y + 84 + row * 12, 10)}"/>`,
      )
      .join('')}</g>
    <rect x="${(x + 59 - labelWidth / 2 - 10).toFixed(1)}" y="${y + 106}" width="${(labelWidth + 20).toFixed(1)}" height="26" rx="13" fill="${palette.secondary}"/>
    <path d="${bold().outline(label, x + 59 - labelWidth / 2, y + 124.5, 15, -0.3)}" fill="${palette.secondaryText}"/>`;
}

/**
 * The emblem ends above the circle, whose top is at 190, so `ground` is the right colour for its
 * openings. Title rows are 52 apart, at 158 and 210, and a third would run into the pill at 230.
 */
function drawCover({ line, title, pill = '', ink, foods }: Banner, { emblem, name }: Brand) {
  const [ground, circle, text] = inks[ink];
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${ground}"/><circle cx="195" cy="420" r="230" fill="${circle}"/>
     ${drawFoods(foods)}
     <g transform="translate(28 42) scale(.8)">${drawEmblem(emblem, { main: text, accent: circle, ground })}</g>
     <g fill="${text}"><path d="${bold().outline(name, 70, 67, 24, -0.6)}"/>
     <path d="${semibold().outline(line.replace('{marca}', name), 28, 108, 18)}"/>
     <path d="${title.map((words, row) => bold().outline(words, 26, 158 + row * 52, 54, -2)).join('')}"/></g>
     <rect x="28" y="230" width="${(semibold().width(pill, 16) + 28).toFixed(1)}" height="30" rx="15" fill="#fff"/>
     <path d="${semibold().outline(pill, 42, 250.5, 16)}" fill="#2D3748"/>`,
  );
}

/**
 * Draws a page of a flyer. `key` is the flyer's id and the number of the page, as in "semana-2"; page 0 is the cover.
 */
export function drawFlyerPage(key: string, brand: Brand): string | null {
  // "semana-2" gives the id "semana" and the page at index 1. A flyer's id must not contain a
  // hyphen, since the second part is taken as the number.
  const [id, number] = key.split('-');
  const flyer = flyers.find((one) => one.id === id);
  if (flyer && number === '0') return drawCover(flyer.cover, brand);
  // An unknown flyer, a number past the last page and a part that isn't a number all end up
  // undefined here, and the result is null.
  const page = flyer?.pages[Number(number) - 1];
  if (!page) return null;
  const { palette, emblem } = brand;
  const colors = { main: palette.primaryText, accent: palette.secondary, ground: palette.primary };
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${palette.primaryLight}"/><rect width="${width}" height="78" fill="${palette.primary}"/>
     <g transform="translate(16 20)">${drawEmblem(emblem, colors)}</g>
     <path d="${bold().outline(page.heading, 68, 49, 26, -0.6)}" fill="${palette.primaryText}"/>
     ${page.models.map((model, index) => drawCell(model, index, brand)).join('')}`,
  );
}
