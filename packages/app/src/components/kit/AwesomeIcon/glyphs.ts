import type codes from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free.json';
import { iconFamilies } from '~/theme/fontFiles';
import table from './glyphs.json';

/** A name of the icon set, current or older: "xmark" and "times" are the same icon. */
export type IconName = keyof typeof codes;
export type IconType = keyof typeof iconFamilies;

/** Finds the character of each icon name of one font. `scripts/glyphs.mjs` describes how the icons are written. */
function readFont(icons: string) {
  const characters = new Map<string, string>();
  let code = 0;
  for (const icon of icons.split(',')) {
    const names = icon.split(' ');
    code += names[0].startsWith('+') ? Number(names.shift()) : 1;
    for (const name of names) characters.set(name, String.fromCodePoint(code));
  }
  return characters;
}

const fonts: Partial<Record<string, Map<string, string>>> = {};

/** A font is read only when one of its icons is first needed. */
const fontOf = (type: IconType) => (fonts[type] ??= readFont(table[type] ?? ''));

/** The character and the font that draw an icon, or an exclamation mark where the font lacks the icon. */
export function glyphOf(name: string | null | undefined, type: IconType) {
  const character = fontOf(type).get(name ?? '');
  return character
    ? { character, fontFamily: iconFamilies[type] }
    : { character: fontOf('solid').get('circle-exclamation'), fontFamily: iconFamilies.solid };
}
