/*
 * Draws the tutorial's slides as SVG text. drawTutorial looks up a scene by name, puts a pale blob
 * beneath it and wraps both in a canvas of 390 by 219. The scene functions combine smaller pieces,
 * such as shop, clock and mark, at fixed positions on that canvas. SVG paints in document order,
 * so the order of the pieces decides what covers what.
 */
import type { Brand } from '../data/retailers';
import { drawEmblem } from './emblems';
import { svg } from './svg';

/**
 * The shape reaches from x 36 to about 352 and down to y 204. Scenes are laid out around this
 * area, so a change to the path shifts the background under all of them.
 */
const blob = (fill: string) =>
  `<path d="M36 128c0-50 34-84 84-106 52-23 118-24 164 4 44 26 72 62 68 108-4 44-48 70-154 70S36 176 36 128Z" fill="${fill}"/>`;

/** The emblem for a background in the brand's primary colour. */
const mark = ({ emblem, palette }: Brand, x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawEmblem(emblem, { main: palette.primaryText, accent: palette.secondary, ground: palette.primary })}</g>`;

/**
 * x and y give the top left corner of a box 48 wide, not the centre: clock(66, 112) has its centre
 * at 90, 136.
 */
const clock = (x: number, y: number, colour: string) =>
  `<g transform="translate(${x} ${y})"><circle cx="24" cy="24" r="24" fill="#fff"/>
   <path d="M24 11v13l9 6" fill="none" stroke="${colour}" stroke-width="4.500" stroke-linecap="round" stroke-linejoin="round"/></g>`;

/**
 * The tip lies 24 right of x and 64 below y. In basket, pin(292, 134) therefore points at 316,
 * 198, beside the end of the dotted line at 314, 200.
 */
const pin = (x: number, y: number, colour: string) =>
  `<g transform="translate(${x} ${y})"><path d="M24 0c13 0 24 10 24 24 0 16-16 30-24 40C16 54 0 40 0 24 0 10 11 0 24 0Z" fill="${colour}"/>
   <circle cx="24" cy="24" r="9" fill="#fff"/></g>`;

function basket(brand: Brand) {
  const { primary, primaryDark, primaryLight, secondary, secondaryLight } = brand.palette;
  // The food comes first, so that the basket's front and rim hide its lower ends. With paint-order
  // "stroke" the fill covers the inner half of each outline, which leaves the shapes their full
  // size.
  return `<g stroke="${primaryLight}" stroke-width="5" stroke-linejoin="round" paint-order="stroke">
    <g fill="${primary}"><path d="M206 112c-26-20-32-52-16-82 22 22 30 52 16 82Z"/><path d="M208 112c-8-30 4-60 32-76 8 32-4 62-32 76Z"/></g>
    <g transform="rotate(-16 160 76)"><rect x="146" y="28" width="29" height="102" rx="14.500" fill="${secondary}"/>
      <path d="M153 54l15-9M153 73l15-9M153 92l15-9" fill="none" stroke="${secondaryLight}" stroke-width="4" stroke-linecap="round"/></g>
    <g transform="translate(208 60) scale(1.500)"><path d="M20 11c-9-5-18 1-18 11 0 9 7 16 13 16 2 0 3-1 5-1s3 1 5 1c6 0 13-7 13-16 0-10-9-16-18-11Z" fill="${secondary}" stroke-width="3.400"/>
      <path d="M20 10C19 3 25 0 32 1c0 6-5 10-12 9Z" fill="${primary}" stroke-width="3.400"/></g></g>
  <path d="M132 106h132l-8 88a12 12 0 0 1-12 11h-92a12 12 0 0 1-12-11l-8-88Z" fill="${primary}"/>
  <path d="M129 100a4 4 0 0 1 4-4h130a4 4 0 0 1 4 4l-1 14a4 4 0 0 1-4 4H134a4 4 0 0 1-4-4l-1-14Z" fill="${primaryDark}"/>
  ${mark(brand, 177, 136, 1.05)}${pin(292, 134, secondary)}
  <path d="M268 200c14 6 34 6 46 0" fill="none" stroke="${primary}" stroke-width="4" stroke-linecap="round" stroke-dasharray="1 10"/>
  ${clock(66, 112, primary)}`;
}

/** A shop with an awning, 148 wide and 126 high. */
function shop(brand: Brand, x: number, y: number) {
  const { primary, primaryDark, primaryLight, secondary, secondaryLight } = brand.palette;
  // Six stripes of 24.7 make 148.2, about the width of the awning. The arc's radius is half a
  // stripe, which gives each one a round lower end. Even indexes take the stronger colour, odd
  // ones the light one.
  const stripe = (index: number) =>
    `<path d="M${index * 24.7} 30h24.700v14a12.350 12.350 0 0 1-24.700 0Z" fill="${index % 2 ? secondaryLight : secondary}"/>`;
  // The wall begins at y 24 and the roof, painted over it, ends at y 30, so no gap shows between
  // them. The stripes start exactly at that edge.
  return `<g transform="translate(${x} ${y})"><rect x="8" y="24" width="132" height="102" rx="6" fill="${primary}"/>
    <rect x="22" y="66" width="58" height="42" rx="4" fill="${primaryLight}"/><path d="M92 66h34v60H92Z" fill="${primaryDark}"/>
    <path d="M12 0h124a6 6 0 0 1 6 5l6 25H0L6 5a6 6 0 0 1 6-5Z" fill="${primaryDark}"/>${[0, 1, 2, 3, 4, 5].map(stripe).join('')}
    <circle cx="99" cy="98" r="2.500" fill="#fff"/></g>`;
}

/**
 * The bag is filled with the secondary colour, so it draws the emblem itself: mark picks colours
 * for a primary background.
 */
function bag({ emblem, palette }: Brand, x: number, y: number) {
  const { primaryLight, secondary, secondaryText, secondaryDark } = palette;
  // The handle is painted before the bag, whose top edge at y 22 covers the handle's ends at y 26.
  return `<g transform="translate(${x} ${y})"><path d="M20 26V18a14 14 0 0 1 28 0v8" fill="none" stroke="${secondaryDark}" stroke-width="5" stroke-linecap="round"/>
    <path d="M4 22h60l5 56a6 6 0 0 1-6 6H5a6 6 0 0 1-6-6Z" fill="${secondary}" stroke="${primaryLight}" stroke-width="5" paint-order="stroke"/>
    <g transform="translate(16 36) scale(.9)">${drawEmblem(emblem, { main: secondaryText, accent: secondaryDark, ground: secondary })}</g></g>`;
}

/**
 * The pieces stand on nearly the same ground: the shop ends at 78 + 126 = 204, the bag at 122 + 84
 * = 206. The bag comes later because it slightly overlaps the shop's right edge at 98 + 148 = 246.
 */
const pickUp = (brand: Brand) =>
  `${shop(brand, 98, 78)}${bag(brand, 244, 122)}${clock(50, 66, brand.palette.primary)}`;

function coupon(brand: Brand) {
  const { primary, primaryText, primaryDark, primaryLight, secondary, secondaryDark } = brand.palette;
  // The inner ring follows the coin's size: a radius of 24 gives a ring of 14.88.
  const coin = (x: number, y: number, radius: number) =>
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="${secondary}" stroke="${primaryLight}" stroke-width="5" paint-order="stroke"/>
     <circle cx="${x}" cy="${y}" r="${radius * 0.62}" fill="none" stroke="${secondaryDark}" stroke-width="3" opacity=".5"/>`;
  // The emblem, the dotted line and the percent sign are inside the rotated group, so they tilt
  // with the coupon. The arcs of radius 16 cut the notches into its sides. The percent sign
  // consists of a line and two circles, so it needs no font.
  return `<g transform="rotate(-8 196 112)"><path d="M98 62h196a10 10 0 0 1 10 10v22a16 16 0 0 0 0 32v22a10 10 0 0 1-10 10H98a10 10 0 0 1-10-10v-22a16 16 0 0 0 0-32V72a10 10 0 0 1 10-10Z" fill="${primary}"/>
    <path d="M222 70v82" stroke="${primaryDark}" stroke-width="4" stroke-dasharray="1 11" stroke-linecap="round"/>
    ${mark(brand, 112, 72, 1.9)}
    <g fill="none" stroke="${primaryText}" stroke-width="6" stroke-linecap="round"><path d="M246 130l30-40"/><circle cx="248" cy="95" r="7"/><circle cx="274" cy="125" r="7"/></g></g>
    ${coin(96, 168, 24)}${coin(136, 186, 17)}${coin(306, 52, 20)}`;
}

function savings(brand: Brand) {
  const { primary, primaryDark, primaryLight, secondary } = brand.palette;
  // In SVG, y grows downwards. The top is therefore 176 minus the height, and all bars stand on y
  // 176: a height of 34 starts at 142.
  const bar = (x: number, height: number, fill: string) =>
    `<rect x="${x}" y="${176 - height}" width="26" height="${height}" rx="6" fill="${fill}"/>`;
  // The white sheet with its zigzag lower edge has to come before the lines and bars printed on
  // it. Bars start 34 apart and are 26 wide, which leaves gaps of 8.
  return `<path d="M112 32h150a8 8 0 0 1 8 8v160l-14-9-14 9-14-9-14 9-14-9-14 9-14-9-14 9-14-9-14 9-14-9-14 9V40a8 8 0 0 1 8-8Z" fill="#fff"/>
    <g fill="${primaryLight}"><rect x="124" y="50" width="72" height="8" rx="4"/><rect x="124" y="66" width="48" height="8" rx="4"/></g>
    ${bar(126, 34, primaryLight)}${bar(160, 52, primary)}${bar(194, 70, primaryDark)}${bar(228, 94, secondary)}
    <circle cx="306" cy="78" r="30" fill="${primary}"/>${mark(brand, 288, 59, 0.9)}`;
}

function start(brand: Brand) {
  const { primary, primaryDark, primaryLight, secondary } = brand.palette;
  // The header repeats the screen's corner radius of 9, so that its colour doesn't stick out at
  // the top. It also gives mark the primary background that its colours are meant for.
  return `${shop(brand, 52, 74)}<g stroke="${primaryLight}" stroke-width="6" paint-order="stroke"><rect x="226" y="34" width="92" height="166" rx="16" fill="${primaryDark}"/></g>
    <rect x="234" y="44" width="76" height="146" rx="9" fill="#fff"/><path d="M234 53a9 9 0 0 1 9-9h58a9 9 0 0 1 9 9v29h-76Z" fill="${primary}"/>
    ${mark(brand, 258, 49, 0.7)}
    <g fill="${primaryLight}"><rect x="242" y="92" width="28" height="34" rx="5"/><rect x="274" y="92" width="28" height="34" rx="5"/><rect x="242" y="130" width="28" height="34" rx="5"/><rect x="274" y="130" width="28" height="34" rx="5"/></g>
    <rect x="242" y="170" width="60" height="13" rx="6.500" fill="${secondary}"/>`;
}

/**
 * The keys are part of the picture names: "tutorial-cesta" draws basket. Renaming a key changes
 * the path of its slide, and a name without an entry gives null.
 */
const scenes: Record<string, (brand: Brand) => string> = {
  cesta: basket,
  retirada: pickUp,
  clube: coupon,
  economia: savings,
  inicio: start,
};

/** Draws a slide of the tutorial in the brand's colours. */
export const drawTutorial = (scene: string, brand: Brand) =>
  Object.hasOwn(scenes, scene)
    ? svg(390, 219, `${blob(brand.palette.primaryLight)}${scenes[scene](brand)}`)
    : null;
