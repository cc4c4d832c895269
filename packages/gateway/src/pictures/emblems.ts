import type { EmblemShape } from '../data/retailers';

interface Inks {
  /** The mark itself. */
  main: string;
  /** Its smaller part. */
  accent: string;
  /** What shows through its openings. */
  ground: string;
}

const petals = [0, 45, 90, 135]
  .map((turn) => `<ellipse cx="20" cy="20" rx="5.5" ry="19" transform="rotate(${turn} 20 20)"/>`)
  .join('');
const pennant = (x: number) => `M${x} 5h10v29l-5-5-5 5Z`;
const rays = [-60, -30, 0, 30, 60]
  .map((turn) => `<rect x="18" y="3" width="4" height="8" rx="2" transform="rotate(${turn} 20 28)"/>`)
  .join('');

/** Marks of 40 by 40. */
const emblems: Record<EmblemShape, (inks: Inks) => string> = {
  apple: ({ main, accent }) =>
    `<path d="M20 11c-9-5-18 1-18 11 0 9 7 16 13 16 2 0 3-1 5-1s3 1 5 1c6 0 13-7 13-16 0-10-9-16-18-11Z" fill="${main}"/>
     <path d="M20 10C19 3 25 0 32 1c0 6-5 10-12 9Z" fill="${accent}"/>`,
  bird: ({ main, accent, ground }) =>
    `<path d="M3 33c7 0 10-3 11-8 2-10 7-16 14-16 5 0 8 3 9 7l3 2-4 2c0 11-8 18-18 18-6 0-11-2-15-5Z" fill="${main}"/>
     <path d="M13 31c1-7 5-11 13-11 0 8-5 13-13 11Z" fill="${accent}"/>
     <circle cx="30" cy="15.500" r="1.800" fill="${ground}"/>`,
  sunflower: ({ main, ground }) =>
    `<g fill="${main}">${petals}</g><circle cx="20" cy="20" r="8" fill="${ground}"/>`,
  flag: ({ main, accent }) =>
    `<path d="${pennant(2)}${pennant(28)}" fill="${main}"/><path d="${pennant(15)}" fill="${accent}"/>`,
  sun: ({ main, accent }) =>
    `<path d="M8 28a12 12 0 0 1 24 0Z" fill="${main}"/><g fill="${accent}">${rays}</g>
     <rect x="3" y="31" width="34" height="4" rx="2" fill="${main}"/>`,
};

export const drawEmblem = (shape: EmblemShape, inks: Inks) => emblems[shape](inks);
