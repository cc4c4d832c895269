// Writes src/components/kit/AwesomeIcon/glyphs.json, which takes a third of the room of the icon package's own tables.
// Run it with: node packages/app/scripts/glyphs.mjs
import { readFileSync, writeFileSync } from 'node:fs';

const tables = new URL(
  '../../../node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/',
  import.meta.url,
);
const read = (name) => JSON.parse(readFileSync(new URL(name, tables), 'utf8'));
const codes = read('FontAwesome6Free.json');
const faces = read('FontAwesome6Free_meta.json');

/**
 * Lists the icons by ascending code, each with all its names. "+7" in front means: 7 above the code before. Without a
 * number the code is the next one.
 */
function write(presentNames) {
  const drawings = [...new Set(presentNames.map((name) => codes[name]))].sort((one, other) => one - other);
  return drawings
    .map((code, place) => {
      const step = code - (drawings[place - 1] ?? 0);
      const names = Object.keys(codes).filter((name) => codes[name] === code);
      return [...(step === 1 ? [] : [`+${step}`]), ...names].join(' ');
    })
    .join(',');
}

const file = new URL('../src/components/kit/AwesomeIcon/glyphs.json', import.meta.url);
const { solid, regular, brands } = faces;
const written = { solid: write(solid), regular: write(regular), brands: write(brands) };
writeFileSync(file, `${JSON.stringify(written, null, 2)}\n`);
