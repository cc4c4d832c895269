import type { Color } from './colors';

/** Whether the colour needs dark text on it, and vanishes itself on white. What it can't read counts as dark. */
export function isLight(color: Color) {
  const hex = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1];
  const channels = hex
    ? (hex.match(hex.length === 3 ? /./g : /../g) ?? []).map((digits) =>
        Number.parseInt(digits.padEnd(2, digits), 16),
      )
    : (color.match(/[\d.]+/g) ?? []).map(Number);
  const [red = 0, green = 0, blue = 0] = channels;
  // the eye takes most of a colour's brightness from its green
  return red * 0.299 + green * 0.587 + blue * 0.114 > 160;
}
