import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { en, pt } from '.';
import { translatorFor } from './translate';

type Entry = string | Entry[] | { [name: string]: Entry };

/** Every key with its text. The texts of an array have their positions as keys. */
const textsOf = (entry: Entry, path: string[] = []): [string, string][] =>
  typeof entry === 'string'
    ? [[path.join('.'), entry]]
    : Object.entries(entry).flatMap(([name, member]) => textsOf(member, [...path, name]));

const portuguese = new Map(textsOf(pt));
const english = new Map(textsOf(en));
const keys = [...new Set([...portuguese.keys(), ...english.keys()])];
const parametersOf = (text = '') =>
  new Set(Array.from(text.matchAll(/{{\s*(\w+)\s*}}/g), ([, name]) => name));

test('English lacks only the coupon screens, the registration in the browser and five more texts', () => {
  const readInPortuguese =
    /^screen\.coupon(s_wallet|_details|_register|s_history)\.|^component\.web\.forms\.auth\.register\./;
  const lacking = [...portuguese.keys()].filter((key) => !english.has(key) && !readInPortuguese.test(key));
  expect(lacking.sort()).toEqual([
    'screen.address_form.validation.street',
    'screen.checkout.payment_method.total_order',
    'screen.club_sales.titles.club',
    'screen.club_sales.titles.exclusive',
    'screen.product_details.club_sale.subtotal_text',
  ]);
});

test('a text has the same parameters in both languages', () => {
  // the Portuguese offer headers have no parameters: they only say "Desconto" and "Leve e Pague"
  const differing = keys.filter((key) => {
    if (!english.has(key) || !portuguese.has(key) || key.startsWith('component.club.offer.header.'))
      return false;
    const names = [english, portuguese].map((table) => [...parametersOf(table.get(key))].sort().join());
    return names[0] !== names[1];
  });
  expect(differing).toEqual([]);
});

test.each([
  ['Portuguese', portuguese, translatorFor('pt')],
  ['English', english, translatorFor('en')],
])('%s texts have no faults', (_, table, translate) => {
  const faults = [...table].filter(
    ([key, text]) =>
      // components translate their texts, so a text can be translated twice and must survive that
      translate(text) !== text ||
      // bold parts have "**" on both sides
      text.split('**').length % 2 === 0 ||
      !table.has(key.replace(/_plural$/, '')),
  );
  expect(faults).toEqual([]);
});

test('texts that the code splits have all their parts', () => {
  for (const { date, weekdays, component } of [pt, en]) {
    expect(date.months.split(',')).toHaveLength(12);
    expect(date.weekdays).toHaveLength(8);
    expect(Object.keys(weekdays)).toEqual(['0', '1', '2', '3', '4', '5', '6']);
    const { title } = component.club.sales_board.activated;
    expect(`${title[1]}${title[2]}`).toMatch(/^\w+ \w+$/);
  }
});

// the compiler checks those that go through `translate` and `textsIn`
test('every key that is written out has a text', () => {
  const parts = Object.keys(pt).join('|');
  // matches 'screen.cart.title', 'screen.address.' + type, `screen.address.${type}`, and what stands between two tags
  const literal = new RegExp(
    `(['"])((?:${parts})\\.[\\w.]+)\\1|\`((?:${parts})\\.[^\`]*\\$\\{[^\`]*)\`|>\\s*((?:${parts})\\.[\\w.]+)\\s*<`,
    'g',
  );
  const web = /^(component|screen)\.web\./;
  const missingIn = (folder: string, texts: string[]) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|\.d\.ts$|^i18n/.test(file))
      .flatMap((file) =>
        Array.from(readFileSync(join(folder, file), 'utf8').matchAll(literal))
          .filter(([, , written = '', template = '', child = '']) => {
            const key = written || template || child;
            const path = key.replaceAll('.', '\\.').replace(/\$\{[^}]*\}/g, '[\\w.]+');
            const end = /[._]$/.test(written) ? '' : '(\\.|$)';
            return !new RegExp(`^${path}${end}`, 'm').test(texts.join('\n'));
          })
          .map(([text]) => `${text} in ${file}`),
      );

  const app = join(__dirname, '..');
  // the storefront's texts aren't part of the app's browser build
  const appTexts = keys.filter((key) => !web.test(key));
  expect([...missingIn(app, appTexts), ...missingIn(join(app, '../../web/src'), keys)]).toEqual([]);
});
