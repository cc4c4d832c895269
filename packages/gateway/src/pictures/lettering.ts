import { readFileSync } from 'node:fs';

/**
 * Turns text into outlines. Pictures can't use the fonts of the page around them, and phones don't have these fonts.
 */
function openFont(name: string) {
  // loaded late, because most tests draw no picture
  const { parse }: typeof import('opentype.js') = require('opentype.js');
  const file = readFileSync(require.resolve(`@expo-google-fonts/figtree/${name}.ttf`));
  const font = parse(new Uint8Array(file).buffer);
  return {
    width: (text: string, size: number, spacing = 0) =>
      font.getAdvanceWidth(text, size, { letterSpacing: spacing / size }),

    /** The outline of a line of text. It starts at x, with its baseline at y. */
    outline(text: string, x: number, y: number, size: number, spacing = 0) {
      const path = font.getPath(text, x, y, size, { letterSpacing: spacing / size });
      // the library writes "NaN" for very small numbers such as 1e-14, which would break the drawing
      for (const command of path.commands as unknown as Record<string, number | string>[])
        for (const [name, value] of Object.entries(command))
          if (typeof value === 'number') command[name] = Math.round(value * 10) / 10;
      return path.toPathData(1);
    },
  };
}

const fonts = new Map<string, ReturnType<typeof openFont>>();
const fontOf = (name: string) => {
  const font = fonts.get(name) ?? openFont(name);
  fonts.set(name, font);
  return font;
};

export const bold = () => fontOf('700Bold/Figtree_700Bold');
export const semibold = () => fontOf('600SemiBold/Figtree_600SemiBold');
