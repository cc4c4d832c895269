import FontAwesome6 from '@expo/vector-icons/FontAwesome6';
import codes from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free.json';
import namesByFace from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free_meta.json';

/** A name of the icon set, present or older: "xmark" and "times" are one drawing. */
export type IconName = keyof typeof codes;
export type IconType = 'solid' | 'regular' | 'brands';

const codeOf = codes as Partial<Record<string, number>>;

const face = (type: IconType, fontFamily: string) => ({
  fontFamily,
  // by code, since the face lists its drawings under their present names only
  drawings: new Set(namesByFace[type].map((name) => codeOf[name])),
});

const faces = {
  solid: face('solid', FontAwesome6.getFontFamily('solid')),
  regular: face('regular', FontAwesome6.getFontFamily('regular')),
  brands: face('brands', FontAwesome6.getFontFamily('brand')),
};

/** The character that draws the icon in its face; an exclamation mark for what the set lacks. */
export function glyphOf(name: string | null | undefined, type: IconType) {
  const code = codeOf[name ?? ''];
  const found = code !== undefined && faces[type]?.drawings.has(code);
  return {
    character: String.fromCodePoint(found ? code : codes['circle-exclamation']),
    fontFamily: faces[found ? type : 'solid'].fontFamily,
  };
}
