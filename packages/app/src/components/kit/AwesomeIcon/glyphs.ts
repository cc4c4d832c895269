import type codes from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free.json';
import { iconFamilies } from '~/theme/fontFiles';
import table from './glyphs.json';

/** A name of the icon set, present or older: "xmark" and "times" are one drawing. */
export type IconName = keyof typeof codes;
export type IconType = keyof typeof iconFamilies;

/** The character of each drawing of a face, under all its names; `scripts/glyphs.mjs` says how they are written. */
function readFace(drawings: string) {
  const characters = new Map<string, string>();
  let code = 0;
  for (const drawing of drawings.split(',')) {
    const names = drawing.split(' ');
    code += names[0].startsWith('+') ? Number(names.shift()) : 1;
    for (const name of names) characters.set(name, String.fromCodePoint(code));
  }
  return characters;
}

const read: Partial<Record<string, Map<string, string>>> = {};

/** A face is read when an icon first asks for it. */
const faceOf = (type: IconType) => (read[type] ??= readFace(table[type] ?? ''));

/** The character that draws the icon in its face; an exclamation mark for what the set lacks. */
export function glyphOf(name: string | null | undefined, type: IconType) {
  const character = faceOf(type).get(name ?? '');
  return character
    ? { character, fontFamily: iconFamilies[type] }
    : { character: faceOf('solid').get('circle-exclamation'), fontFamily: iconFamilies.solid };
}
