/*
 * Draws a retailer's emblem as an SVG fragment in three given colours. `drawEmblem` picks the
 * shape's function from `emblems`; the caller supplies the surrounding `svg` element and moves or
 * scales the fragment.
 */
import type { EmblemShape } from '../data/retailers';

interface Inks {
  /** The colour of the emblem. */
  main: string;
  /** The colour of its smaller part. */
  accent: string;
  /** The background's colour, for openings in the emblem. */
  ground: string;
}

/**
 * Each ellipse reaches across the centre to both sides, so four of them make eight petals.
 */
const petals = [0, 45, 90, 135]
  .map((turn) => `<ellipse cx="20" cy="20" rx="5.5" ry="19" transform="rotate(${turn} 20 20)"/>`)
  .join('');
/**
 * Draws a pennant 10.4 wide with a notch at its lower end. The flag places them at 2, 14.8 and
 * 27.6, which leaves gaps of 2.4.
 */
const pennant = (x: number, length: number) =>
  `M${x} 10.6h10.4v${length - 1}q0 2-1.6.8l-3-5.2q-.6-.4-1.2 0l-3 5.2q-1.6 1.2-1.6-.8Z`;
/**
 * The rays turn around (20, 26), close to the middle of the half disc's base, so they fan out
 * evenly above it.
 */
const rays = [-72, -36, 0, 36, 72]
  .map(
    (turn) => `<rect x="18.3" y="5.7" width="3.4" height="7.8" rx="1.7" transform="rotate(${turn} 20 26)"/>`,
  )
  .join('');

/** Each emblem is 40 × 40. */
const emblems: Record<EmblemShape, (inks: Inks) => string> = {
  apple: ({ main, accent }) =>
    `<path d="M20 11c-9-5-18 1-18 11 0 9 7 16 13 16 2 0 3-1 5-1s3 1 5 1c6 0 13-7 13-16 0-10-9-16-18-11Z" fill="${main}"/>
     <path d="M20 10C19 3 25 0 32 1c0 6-5 10-12 9Z" fill="${accent}"/>`,
  // The wing's outline has the ground's colour and lies beneath its fill, which leaves a gap
  // between wing and body.
  bird: ({ main, accent, ground }) =>
    `<path d="M31.2 6.2c-4.2-3-10.6-1.6-12.8 3.8-.8 2-1.8 3.6-3.8 5.2L2.2 25.4c-1.2 1-.6 2.8.9 2.8l6.3.1c2.6 5.1 7.6 8.3 13.2 7.9 8-.6 13.4-7.2 13-15-.1-2.8-.7-4.8-.7-7.2l3.7-2.4c.9-.6.7-1.8-.4-2l-3.9-.7c-.8-1.1-1.8-1.9-3.1-2.7Z" fill="${main}"/>
     <path d="M11.4 24.6c4.2-.2 7.2-2.2 9.2-5.2 1.4-2 4-2.2 5.6-.6 2.2 2.4 1.6 6.2-1.2 8.4-4 3-9.6 1.8-13.6-2.6Z" fill="${accent}" stroke="${ground}" stroke-width="3.5" paint-order="stroke"/>
     <circle cx="28.6" cy="11.4" r="1.7" fill="${ground}"/>`,
  // The middle is painted over the petals, so it looks like an opening only if `ground` matches
  // what lies behind the emblem.
  sunflower: ({ main, ground }) =>
    `<g fill="${main}">${petals}</g><circle cx="20" cy="20" r="8" fill="${ground}"/>`,
  flag: ({ main, accent }) =>
    `<rect x=".5" y="5" width="39" height="3.4" rx="1.7" fill="${main}"/>
     <path d="${pennant(2, 20)}${pennant(27.6, 20)}" fill="${main}"/><path d="${pennant(14.8, 26)}" fill="${accent}"/>`,
  sun: ({ main }) =>
    `<g fill="${main}"><path d="M9.6 26.4a10.4 10.4 0 1 1 20.8 0Z"/>${rays}
     <g opacity=".6"><rect x="2" y="29.6" width="36" height="3.8" rx="1.9"/><rect x="9" y="36" width="22" height="3.8" rx="1.9"/></g></g>`,
};

export const drawEmblem = (shape: EmblemShape, inks: Inks) => emblems[shape](inks);
