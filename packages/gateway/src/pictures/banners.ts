/*
 * Draws banners, combos and departments as SVG from the tables in the data folder. Texts become
 * outlines, so the picture needs no font where it is shown. Shapes are painted in the order they
 * are written, which keeps text above the ground, circle and foods. The banner and combo functions
 * need a key that exists in their table and throw otherwise, while an unknown department gives
 * null.
 */
import { comboPictures, inks, tallBanners, wideBanners } from '../data/banners';
import { departments } from '../data/models';
import type { Brand } from '../data/retailers';
import { bold, semibold } from './lettering';
import { drawFoods, svg } from './svg';

const signed = (text: string, { name }: Brand) => text.replace('{marca}', name);

export function drawWideBanner(key: string, brand: Brand) {
  const { line, title, pill, ink, foods } = wideBanners[key];
  const [ground, circle, text] = inks[ink];
  // Leaves 8 on each side of the text: the pill starts at 16 and its text at 24, so a text 60 wide
  // gets a pill of 76.
  const pillWidth = pill ? semibold().width(pill, 12) + 16 : 0;
  return svg(
    331,
    131,
    `<rect width="331" height="131" fill="${ground}"/><circle cx="272" cy="72" r="96" fill="${circle}"/>
     ${drawFoods(foods)}
     <g fill="${text}"><path d="${semibold().outline(signed(line, brand), 16, 29.5, 14)}"/>
     <path d="${title.map((words, index) => bold().outline(words, 16, 56.5 + index * 25, 22, -0.4)).join('')}"/></g>
     ${
       pill
         ? `<rect x="16" y="94.5" width="${pillWidth.toFixed(1)}" height="22" rx="11" fill="#fff" opacity=".7"/>
            <path d="${semibold().outline(pill, 24, 109.7, 12)}" fill="${text}"/>`
         : ''
     }`,
  );
}

export function drawTallBanner(key: string, brand: Brand) {
  const { line, title, ink, foods } = tallBanners[key];
  // The second ink is for the circle, which tall banners don't have.
  const [ground, , text] = inks[ink];
  return svg(
    170,
    280,
    `<rect width="170" height="280" fill="${ground}"/>${drawFoods(foods)}
     <g fill="${text}"><path d="${semibold().outline(signed(line, brand), 16, 31, 14)}"/>
     <path d="${title.map((words, index) => bold().outline(words, 16, 61 + index * 25, 22, -0.4)).join('')}"/></g>`,
  );
}

export function drawCombo(key: string) {
  const { ground, foods } = comboPictures[key];
  return svg(210, 222, `<rect width="210" height="222" rx="8" fill="${ground}"/>${drawFoods(foods)}`);
}

/** The picture takes 70 % of its frame, so that a round frame cuts nothing off. */
export const drawDepartment = (id: string) => {
  // A picture of 42 in a frame of 60 leaves 18, hence the offset of 9 on both axes.
  const department = departments.find((one) => one.id === id);
  return department ? svg(60, 60, drawFoods([[department.picture, 9, 9, 42]])) : null;
};
