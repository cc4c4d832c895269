import commonIcons from './commonIcons.json';
import { iconFamilies, iconFonts } from './fontFiles';
import { standIn } from './fontFamily.web';
import { textFonts } from './textFonts';

const fontFace = (members: Record<string, string>) =>
  `@font-face{${Object.entries(members)
    .map(([name, value]) => `${name}:${value}`)
    .join(';')}}`;

/** A file that is imported is its address here, and a number on phones. */
const url = (file: number) => `url("${file}")`;

/** Until a text's font has come, one that every device has stands in for it, stretched to the same width. */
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

/** What the app itself names is in a small file: the whole icon font comes where a server names something else. */
const commonFace = fontFace({
  'font-family': iconFamilies.solid,
  src: url(require('./commonIcons.ttf')),
  'font-display': 'block',
  'unicode-range': commonIcons.join(),
});

/** The rules that name the app's fonts and where their files are. */
export const fontSheet = [
  ...Object.entries(textFonts).map(textFace),
  ...Object.entries(iconFonts).map(iconFace),
  commonFace, // the last that has a character draws it
].join('');
