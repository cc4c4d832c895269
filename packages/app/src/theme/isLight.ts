import type { Color } from './colors';

/** How bright a colour looks, from 0 to 255. 0 for a colour that can't be read. */
export function brightnessOf(color: Color) {
  const hex = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1];
  const channels = hex
    ? (hex.match(hex.length === 3 ? /./g : /../g) ?? []).map((digits) =>
        Number.parseInt(digits.padEnd(2, digits), 16),
      )
    : (color.match(/[\d.]+/g) ?? []).map(Number);
  const [red = 0, green = 0, blue = 0] = channels;
  // green adds the most to how bright a colour looks
  return red * 0.299 + green * 0.587 + blue * 0.114;
}

/** Whether text on this colour must be dark. On white, such a colour is hard to see. */
export const isLight = (color: Color) => brightnessOf(color) > 160;
