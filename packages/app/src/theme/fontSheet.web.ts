import commonIcons from './commonIcons.json';
import { iconFamilies, iconFonts } from './fontFiles';
import { standIn } from './fontFamily.web';
import { textFonts } from './textFonts';

const fontFace = (members: Record<string, string>) =>
  `@font-face{${Object.entries(members)
    .map(([name, value]) => `${name}:${value}`)
    .join(';')}}`;

/** In browsers an imported file is its address, although its type says number, as on phones. */
const url = (file: number) => `url("${file}")`;

/**
 * The CSS for a text font and for its stand-in: a font that every device has, scaled to the same width, so that nothing
 * moves when the real one arrives.
 */
function textFace([name, file]: [string, number]) {
  const bold = /600|700/.test(name);
  const [arial, liberation, roboto] = bold
    ? ['Arial Bold', 'Liberation Sans Bold', 'Roboto Bold']
    : ['Arial', 'Liberation Sans', 'Roboto'];
  return (
    fontFace({ 'font-family': name, src: url(file), 'font-display': 'swap' }) +
    fontFace({
      'font-family': standIn(name),
      src: `local("${arial}"),local("${liberation}"),local("${roboto}")`,
      'size-adjust': bold ? '95%' : '100%',
    })
  );
}

const iconFace = ([name, file]: [string, number]) =>
  fontFace({ 'font-family': name, src: url(file), 'font-display': 'block' });

/**
 * A small file with the icons that the app's own code names. The whole icon font is only loaded when a server names
 * another icon.
 */
const commonFace = fontFace({
  'font-family': iconFamilies.solid,
  src: url(require('./commonIcons.ttf')),
  'font-display': 'block',
  'unicode-range': commonIcons.join(),
});

/** The style sheet with all fonts of the app. */
export const fontSheet = [
  ...Object.entries(textFonts).map(textFace),
  ...Object.entries(iconFonts).map(iconFace),
  commonFace, // must be last: for each character, the browser takes the last font that has it
].join('');
