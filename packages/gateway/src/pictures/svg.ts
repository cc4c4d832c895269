/*
 * Builds SVG text for the drawing modules: svg wraps their content, drawFoods places emoji images
 * in it.
 */
import { embeddedEmoji } from './emoji';

/**
 * Content uses viewBox units, at half the output size: 174 wide becomes 348 pixels.
 */
export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** An emoji in a picture: its place, size and rotation. */
export type Food = [emoji: string, x: number, y: number, size: number, turn?: number];

export const drawFoods = (foods: Food[]) =>
  foods
    .map(
      ([emoji, x, y, size, turn = 0]) =>
        `<image href="${embeddedEmoji(emoji)}" x="${x}" y="${y}" width="${size}" height="${size}" transform="rotate(${turn} ${x + size / 2} ${y + size / 2})"/>`,
    )
    .join('');
