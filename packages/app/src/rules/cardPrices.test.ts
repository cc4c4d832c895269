/*
 * Checks the prices and offer lines of a product card, for the full price and for a variant that
 * costs a percentage of it. The offer lines are compared as translated text, so keys and
 * parameters are tested together with the wording.
 */
import type { CatalogueProduct } from './product';
import { translate } from '~/i18n/translate';
import { cardOffers, cardPrices } from './cardPrices';

const product = (more: Partial<CatalogueProduct> = {}): CatalogueProduct => ({
  id: '1',
  name: 'Queijo minas frescal',
  price: 38.9,
  priceWithDiscount: 32.9,
  unitOfMeasurement: { name: 'Quilograma', abbreviation: 'KG' },
  ...more,
});

/**
 * The price falls as the minimum rises: `tiers(3, 6)` gives 27 from 3 and 24 from 6.
 */
const tiers = (...minimums: number[]) =>
  minimums.map((minimunQuantity) => ({ minimunQuantity, price: 30 - minimunQuantity }));
const club = (minimunQuantity: number | null, maximunQuantity: number | null) => ({
  price: 38.9,
  priceWithDiscount: 28.9,
  minimunQuantity,
  maximunQuantity,
});

test('a variant costs its share, to the nearest cent', () => {
  expect(cardPrices(product())).toEqual({ price: 38.9, priceWithDiscount: 32.9 });
  expect(cardPrices(product(), 50)).toEqual({ price: 19.45, priceWithDiscount: 16.45 });
  // Half of 1.15 is 0.575, which must become 0.58. In floating point 0.575 * 100 is slightly below
  // 57.5, so simple rounding could give 0.57. A missing discount price becomes 0.
  expect(cardPrices(product({ price: 1.15, priceWithDiscount: null }), 50)).toEqual({
    price: 0.58,
    priceWithDiscount: 0,
  });
});

// The percentage changes the price but not the quantity: half of 27 is 13.50, still from 3 KG. A
// first tier from 0 yields no wholesale line, a limit of 0 counts as none, and a missing unit
// reads "UN".
test.each<[Partial<CatalogueProduct>, percentage: number, lines: string[]]>([
  [{}, 100, []],
  [{ wholesale: tiers(3, 6) }, 50, ['R$ 13,50 a partir de 3 KG']],
  [{ wholesale: tiers(0, 6) }, 100, []],
  [{ clubSale: club(2, 0) }, 100, ['R$ 28,90 a partir de 2 KG']],
  [{ clubSale: club(null, 5) }, 100, ['R$ 28,90 até 5 KG']],
  [{ clubSale: club(2, 5) }, 50, ['R$ 14,45 entre 2 e 5 KG']],
  [{ clubSale: club(0, null) }, 100, []],
  [{ clubSale: club(2, 0), unitOfMeasurement: null }, 100, ['R$ 28,90 a partir de 2 UN']],
  [{ wholesale: tiers(3), clubSale: club(0, 2) }, 100, ['R$ 27,00 a partir de 3 KG']],
])('%j at %d % offers %j', (more, percentage, lines) => {
  const texts = cardOffers(product(more), percentage).map(({ key, parameters }) =>
    translate(key, parameters),
  );
  expect(texts).toEqual(lines);
});
