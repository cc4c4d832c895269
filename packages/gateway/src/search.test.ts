/*
 * Runs the app's own product query against a gateway from openApp and checks ranking, barcodes and
 * paging. The tests share one app and only read from it, so their order doesn't matter.
 */
import { PRODUCTS_LIST_QUERY } from '~/graphql';
import { models, modelNamed } from './data/models';
import { openApp } from './testing';

jest.mock('~/client/client', () => ({}));

const { ask } = openApp();
/**
 * The filter is spread last, so a test can replace the defaults, as the paging test does with
 * `page`.
 */
const find = async (filter: object) =>
  (await ask(PRODUCTS_LIST_QUERY, { page: 1, pageSize: 30, storeId: '101', ...filter })).ecommerceProducts!;
/**
 * Names are joined with commas, which is why `[^,]+` in the patterns below stays within one
 * product, while `.+` may skip several.
 */
const namesFor = async (search: string) =>
  (await find({ search })).products.map(({ name }) => name).join(', ');

test.each([
  ['açúcar', /^Açúcar refinado/],
  ['arroz', /^Arroz branco[^,]+, Arroz integral[^,]+, Arroz arbóreo/],
  ['azeite', /^Azeite/],
  ['banana', /^Banana-prata, Banana-nanica/],
  ['café', /^Café torrado[^,]+, Café em cápsulas/],
  ['carne', /^Picanha[^,]+, Contrafilé.+Linguiça.+Esfirra de carne/],
  ['cerveja', /^Cerveja lager/],
  ['frango', /^Frango inteiro.+Asa de frango.+Sanduíche/],
  ['frutas', /Morango[^,]+, Abacate.+Coco seco.+Frutas vermelhas/],
  ['leite', /^Leite integral[^,]+, Leite desnatado.+Creme de leite.+Pudim.+Iogurte/],
  ['limões', /^Limão-siciliano/],
  ['macarrao', /^Espaguete[^,]+, Penne[^,]+, Macarrão/],
  ['mel', /^Mel silvestre[^,]+, Waffle de mel[^,]+, Melancia/],
  ['ovo', /^Ovos caipiras/],
  ['pães', /^Pão francês.+Baguete/],
  ['papel higienico', /^Papel higiênico[^,]+$/],
  ['queijo de minas', /^Queijo minas frescal[^,]+$/],
  ['sabão em pó', /^Sabão em pó/],
  ['sal', /^Sal refinado[^,]+, Manteiga com sal/],
  ['shampoo', /^Xampu Bem Cuidar[^,]+, Xampu para cães/],
  // part of a word, a brand, a package size without a space, and something that no shop sells
  ['choco', /^Chocolate 70%/],
  ['serra clara', /^Queijo minas frescal Serra Clara/],
  ['arroz 5kg', /^Arroz branco[^,]+ 5 kg$/],
  ['xyz', /^$/],
])('"%s" finds the best matches first', async (word, names) => {
  // A pattern with `^` fixes the first result, and one that also ends in `$` allows no further
  // products.
  expect(await namesFor(word)).toMatch(names);
});

test('a barcode finds exactly the products that have it', async () => {
  const { barcode } = modelNamed('Sabonete de lavanda');
  expect(await namesFor(barcode)).toMatch(/^Sabonete de aveia[^,]+, Sabonete de lavanda[^,]+$/);
  expect(await namesFor(modelNamed('Arroz arbóreo').barcode)).toMatch(/^Arroz arbóreo[^,]+$/);
  // A barcode without its last digit finds nothing, so parts of a barcode don't count as a match.
  expect(await namesFor(barcode.slice(0, -1))).toBe('');
});

test('one page lists the whole shop, one product fewer at a time than asked for', async () => {
  // With 100 models there would be 3 full pages, and the 5 requested pages would have 29, 29, 29,
  // 13 and 0 products.
  const fullPages = Math.floor(models.length / 29);
  const pages = Array.from({ length: fullPages + 2 }, (_, index) => index + 1);
  const lists = await Promise.all(
    pages.map((page) => find({ page, departmentId: '77777', slugPage: 'toda-a-loja' })),
  );
  const ids = lists.flatMap(({ products }) => products.map(({ id }) => id));
  // The lengths checked below add up to the number of models, so this many different ids means
  // that no product is repeated or left out.
  expect(new Set(ids).size).toBe(models.length);
  expect(lists.map(({ products }) => products.length)).toEqual([
    ...Array(fullPages).fill(29),
    models.length % 29,
    0,
  ]);
});
