import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const folder = () => join(dirname(require.resolve('@lobehub/fluent-emoji-3d/package.json')), 'assets');

/** The files are named by the emoji's code points: 🍌 is "1f34c". */
const emojiCode = (emoji: string) =>
  [...emoji].map((character) => character.codePointAt(0)!.toString(16)).join('-');

export const emojiPath = (emoji: string) => `/pictures/emoji/${emojiCode(emoji)}.webp`;

export function readEmoji(code: string): Buffer | null {
  if (!/^[0-9a-f-]+$/.test(code)) return null;
  const plainCode = code.replace(/-fe0f$/, '');
  const file = [plainCode, `${plainCode}-fe0f`]
    .map((name) => join(folder(), `${name}.webp`))
    .find((path) => existsSync(path));
  return file ? readFileSync(file) : null;
}

/** The emoji as a data address. A picture inside a page can't load other files. */
export function embeddedEmoji(emoji: string): string {
  const picture = readEmoji(emojiCode(emoji));
  if (!picture) throw new Error(`There is no picture of ${emoji}`);
  return `data:image/webp;base64,${picture.toString('base64')}`;
}
