/*
 * Compares the texts that customers read about wholesale and club prices, not the translation
 * keys. `discountLines` gives prices with their quantities, and `ruleLines` gives the last day and
 * the quantity limits of a club price.
 */
import { textOf } from '~/components/kit/Text/Text';
import { discountLines, ruleLines } from './saleConditions';

const textsOf = (lines: ReturnType<typeof ruleLines>) =>
  lines.map(({ key, parameters }) => textOf(key, parameters));

const tiers = [
  { minimunQuantity: 6, price: 8 },
  { minimunQuantity: 12, price: 7 },
];
/**
 * A bound that is 0, null or undefined counts as absent.
 */
const club = (minimunQuantity?: number | null, maximunQuantity?: number) => ({
  price: 20,
  priceWithDiscount: 15.25,
  minimunQuantity,
  maximunQuantity,
});

// Only the first wholesale tier is listed, and it displaces the club price. Half of 15.25 is
// 7.625, shown as 7,63. An empty abbreviation falls back to UN.
test.each<[string, Parameters<typeof discountLines>, string[]]>([
  ['wholesale', [{ wholesale: tiers }], ['R$ 8,00 a partir de 6 UN']],
  [
    'half of a weighed product',
    [{ wholesale: tiers, clubSale: club(2), unitOfMeasurement: { abbreviation: 'KG' } }, 50],
    ['R$ 4,00 a partir de 6 KG'],
  ],
  ['a maximum', [{ clubSale: club(0, 5) }, 50], ['R$ 7,63 até 5 UN']],
  ['a minimum', [{ clubSale: club(2, 0) }], ['R$ 15,25 a partir de 2 UN']],
  ['both', [{ clubSale: club(2, 5), unitOfMeasurement: { abbreviation: '' } }], ['R$ 15,25 entre 2 e 5 UN']],
  ['neither', [{ clubSale: club(0, 0), wholesale: [] }], []],
  ['a regular price', [{ clubSale: null }], []],
])('the conditions of %s', (_, [product, percentage], texts) => {
  expect(textsOf(discountLines(product, percentage))).toEqual(texts);
});

test('the rules of a club price', () => {
  const maximum = /o máximo de 5 unidades/;
  expect(textsOf(ruleLines({ clubSale: club(0, 5) }))).toEqual([expect.stringMatching(maximum)]);
  expect(textsOf(ruleLines({ clubSale: club(2) }))).toEqual([
    expect.stringMatching(/o mínimo de 2 unidades/),
  ]);
  expect(textsOf(ruleLines({ clubSale: club(2, 5) }))).toEqual([
    expect.stringMatching(/o mínimo de 2 e máximo de 5/),
  ]);
  for (const none of [null, undefined, club(), club(0, 0)]) expect(ruleLines({ clubSale: none })).toEqual([]);
  expect(ruleLines({ clubSale: club(2, 5), wholesale: tiers })).toEqual([]);
});

// Text without a time zone keeps its own day. The one ending in Z is an instant, whose day depends
// on the zone of the machine, so the expected day is computed there too. Unreadable or missing
// dates give no line.
test.each([
  ['2026-12-31', '31/12/2026'],
  ['2026-12-31T23:30:00', '31/12/2026'],
  ['2027-01-01T02:59:59.000Z', new Date('2027-01-01T02:59:59Z').toLocaleDateString('pt-BR')],
  ['amanhã', undefined],
  ['', undefined],
  [null, undefined],
])('a club price that ends on %j runs until %s', (endDate, day) => {
  const lines = ruleLines({ clubSale: { endDate } });
  expect(lines.map(({ parameters }) => parameters.expirationDate)).toEqual(day ? [day] : []);
});
