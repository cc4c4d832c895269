// Writes src/theme/commonIcons.*, a small font with the icons that the source code names. A browser loads the whole
// icon font only for other icons. Run it with: node packages/app/scripts/commonIcons.mjs
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { withNames } from './withNames.mjs';

const icons = new URL(
  '../../../node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/',
  import.meta.url,
);
const packages = new URL('../../', import.meta.url);
const theme = new URL('../src/theme/', import.meta.url);

const source = ['app/src', 'gateway/src', 'web/src']
  .flatMap((folder) =>
    readdirSync(new URL(folder, packages), { recursive: true }).map((file) => `${folder}/${file}`),
  )
  .filter((file) => /\.tsx?$/.test(file))
  .map((file) => readFileSync(new URL(file, packages), 'utf8'))
  .join();
const read = (name) => JSON.parse(readFileSync(new URL(`glyphmaps/${name}.json`, icons), 'utf8'));
const codeOf = read('FontAwesome6Free');
const solid = new Set(read('FontAwesome6Free_meta').solid.map((name) => codeOf[name]));
const quoted = Array.from(source.matchAll(/(['"])([a-z][a-z\d-]{2,})\1/g), ([, , text]) => codeOf[text]);
const codes = [...new Set(quoted)].filter((code) => solid.has(code)).sort((one, other) => one - other);

const font = readFileSync(new URL('Fonts/FontAwesome6_Solid.ttf', icons));
const small = await subsetFont(font, String.fromCodePoint(...codes), { targetFormat: 'sfnt' });
// the font's licence (see LICENSES) reserves the name "Font Awesome" for the unchanged font
const names = {
  0: 'Copyright (c) 2024 Fonticons, Inc. (https://fontawesome.com) with Reserved Font Name: "Font Awesome".',
  1: 'Common Icons',
  2: 'Regular',
  3: 'Common Icons',
  4: 'Common Icons',
  5: 'Version 6.6.0',
  6: 'CommonIcons',
  13: 'This Font Software is licensed under the SIL Open Font License, Version 1.1.',
  14: 'http://scripts.sil.org/OFL',
};
writeFileSync(new URL('commonIcons.ttf', theme), withNames(small, names));
writeFileSync(
  new URL('commonIcons.json', theme),
  `${JSON.stringify(codes.map((code) => `U+${code.toString(16)}`))}\n`,
);
