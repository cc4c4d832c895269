// Writes src/theme/commonIcons.*, a small font with the icons that the app and its menus name, so that a browser loads
// the whole icon font only where something else is asked for: node packages/app/scripts/commonIcons.mjs
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';

const icons = new URL(
  '../../../node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/',
  import.meta.url,
);
const packages = new URL('../../', import.meta.url);
const theme = new URL('../src/theme/', import.meta.url);

const source = ['app/src', 'gateway/src']
  .flatMap((folder) =>
    readdirSync(new URL(folder, packages), { recursive: true }).map((file) => `${folder}/${file}`),
  )
  .filter((file) => /\.tsx?$/.test(file))
  .map((file) => readFileSync(new URL(file, packages), 'utf8'))
  .join();
const codes = JSON.parse(readFileSync(new URL('glyphmaps/FontAwesome6Free.json', icons), 'utf8'));
const quoted = new Set(Array.from(source.matchAll(/(['"])([a-z][a-z\d-]{2,})\1/g), ([, , text]) => text));
const wanted = new Set([...quoted].map((name) => codes[name]));

const font = readFileSync(new URL('Fonts/FontAwesome6_Solid.ttf', icons));
const tables = {};
for (let entry = 12; entry < 12 + 16 * font.readUInt16BE(4); entry += 16) {
  const start = font.readUInt32BE(entry + 8);
  tables[font.toString('latin1', entry, entry + 4)] = font.subarray(
    start,
    start + font.readUInt32BE(entry + 12),
  );
}
const { cmap, glyf, hhea, hmtx, loca, maxp } = tables;

const numbers = (bytes, ...values) => {
  const buffer = Buffer.alloc(bytes * values.length);
  values.forEach((value, place) => buffer.writeUIntBE(value, place * bytes, bytes));
  return buffer;
};
const changed = (table, at, value) =>
  Buffer.concat([table.subarray(0, at), numbers(2, value), table.subarray(at + 2)]);

/** Of each wanted character its drawing's number, from the table's groups of 32-bit codes. */
const drawings = [];
const groups = cmap.subarray(cmap.readUInt32BE(16));
for (let at = 16; at < groups.readUInt32BE(4); at += 12) {
  const [first, last, drawing] = [0, 4, 8].map((part) => groups.readUInt32BE(at + part));
  for (let code = first; code <= last; code++) {
    if (wanted.has(code)) drawings.push([code, drawing + code - first]);
  }
}
const kept = [0, ...drawings.map(([, drawing]) => drawing)]; // the first stands for what is missing
const outlines = kept.map((drawing) =>
  glyf.subarray(...[0, 4].map((next) => loca.readUInt32BE(4 * drawing + next))),
);
const ends = outlines.map((_, place) =>
  outlines.slice(0, place + 1).reduce((sum, { length }) => sum + length, 0),
);

const written = {
  ...tables,
  cmap: Buffer.concat([
    numbers(2, 0, 1, 3, 10, 0, 12, 12, 0), // one list, of 32-bit codes, at byte 12
    numbers(4, 16 + 12 * drawings.length, 0, drawings.length),
    ...drawings.map(([code], place) => numbers(4, code, code, place + 1)),
  ]),
  glyf: Buffer.concat(outlines),
  hhea: changed(hhea, 34, kept.length),
  hmtx: Buffer.concat(kept.map((drawing) => hmtx.subarray(4 * drawing, 4 * drawing + 4))),
  loca: numbers(4, 0, ...ends),
  maxp: changed(maxp, 4, kept.length),
  name: numbers(2, 0, 0, 6),
  post: numbers(4, 0x30000, 0, 0, 0, 0, 0, 0, 0),
};

const checksum = (table) => {
  let sum = 0;
  for (let at = 0; at < table.length; at += 4) sum = (sum + table.readUInt32BE(at)) >>> 0;
  return sum;
};

const names = Object.keys(written).sort();
const padded = names.map((name) => Buffer.concat([written[name], Buffer.alloc(-written[name].length & 3)]));
let start = 12 + 16 * names.length;
const directory = names.map((name, place) => {
  const entry = Buffer.concat([
    Buffer.from(name),
    numbers(4, checksum(padded[place]), start, written[name].length),
  ]);
  start += padded[place].length;
  return entry;
});
const file = Buffer.concat([
  numbers(4, 0x10000),
  numbers(2, names.length, 128, 3, 32),
  ...directory,
  ...padded,
]);
writeFileSync(new URL('commonIcons.ttf', theme), file);
writeFileSync(
  new URL('commonIcons.json', theme),
  `${JSON.stringify(drawings.map(([code]) => `U+${code.toString(16)}`))}\n`,
);
