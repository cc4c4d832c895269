import type { Color } from './colors';

/** How bright the colour is to the eye, from 0 to 255; 0 for what it can't read. */
export function brightnessOf(color: Color) {
  const hex = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1];
  const channels = hex
    ? (hex.match(hex.length === 3 ? /./g : /../g) ?? []).map((digits) =>
        Number.parseInt(digits.padEnd(2, digits), 16),
      )
    : (color.match(/[\d.]+/g) ?? []).map(Number);
  const [red = 0, green = 0, blue = 0] = channels;
  // the eye takes most of a colour's brightness from its green
  return red * 0.299 + green * 0.587 + blue * 0.114;
}

/** Whether the colour needs dark text on it, and vanishes itself on white. */
export const isLight = (color: Color) => brightnessOf(color) > 160;
