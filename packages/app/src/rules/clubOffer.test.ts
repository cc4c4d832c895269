/*
 * Checks the texts that club offers show, from three sides: the card's facts, the line of limits
 * and the notes below the details. The tables give only the fields that matter to a row, and
 * `toMatchObject` compares only the facts named there. The expected texts are the translated ones,
 * so a changed translation fails here too.
 */
import type { AppSale } from '~/graphql/clubOffers/appSaleFragment';
import { offerFacts, offerNotes, limitLine } from './clubOffer';

const { anything } = expect;

/**
 * The rows also fix which kind wins: points come before cashback, and `type` comes before a lower
 * price. Percentages are cut, not rounded, so 20.9 gives "-20%" and 2.9 gives "+2%". A discounted
 * price of 0, or one equal to the price, is no discount.
 */
const kinds: [offer: Partial<AppSale>, header: string, boxText: string | null, cardType: string][] = [
  [{ price: 10, discounted_price: 8, discount_percentage: 20 }, 'Desconto', null, 'RegularDiscount'],
  [{ price: 10, discounted_price: 8, minimum_per_client: 1 }, 'Desconto', null, 'DiscountWithMinimum'],
  [
    { type: 'percentage', price: 10, discounted_price: 8, discount_percentage: 20.9 },
    'Desconto',
    '-20%',
    'PercentageDiscount',
  ],
  [{ type: 'percentage' }, 'Desconto', null, 'PercentageDiscount'],
  [{ type: 'takepay', take: 3, pay: 2 }, 'Leve e Pague', 'Leve 3 e Pague 2', 'TakePay'],
  [{ type: 'combo', name: ' Pão e vinho ' }, 'Combo', 'Pão e vinho', 'Combo'],
  [{ additional_points_rate: 2.9, price: 10 }, 'Pontos', '+2% em pontos', 'PointsWithPriceOne'],
  [{ additional_points_rate: 3, cashback_percentage: 5 }, 'Pontos', '+3% em pontos', 'PointsOnly'],
  [{ cashback_percentage: 7.5, price: 10 }, 'Cashback', '7,5% de Cashback', 'CashbackWithPriceOne'],
  [{ cashback_absolute: 5 }, 'Cashback', 'R$ 5,00 de Cashback', 'CashbackOnly'],
  [{ cashback_absolute: 5, cashback_percentage: 0 }, 'Cashback', null, 'CashbackOnly'],
  [{ price: 10, discounted_price: 10 }, 'Oferta', null, 'Generic'],
  [{ price: 10, discounted_price: 0 }, 'Oferta', null, 'Generic'],
];

test.each(kinds)(
  'the card of %j has the header "%s" and the box "%s"',
  (offer, header, boxText, cardType) => {
    expect(offerFacts(offer)).toMatchObject({ header, boxText, cardType });
  },
);

/**
 * A discount of 0.5 % is cut to 0 and gets no "-0%", yet the earlier price stays, because that
 * check uses the uncut value. A discounted price without a price shows neither. The double space
 * before "por CPF" comes from the space that ends the text of the maximum.
 */
const facts: [offer: Partial<AppSale>, told: Partial<ReturnType<typeof offerFacts>>][] = [
  [
    { price: 10, discounted_price: 8, discount_percentage: 20 },
    { price: 'R$ 8,00', earlierPrice: 'R$ 10,00', discount: '-20%' },
  ],
  [
    { price: 10, discounted_price: 8, discount_percentage: 0 },
    { price: 'R$ 8,00', earlierPrice: null, discount: null },
  ],
  [
    { price: 10, discounted_price: 9.95, discount_percentage: 0.5 },
    { earlierPrice: 'R$ 10,00', discount: null },
  ],
  [{ price: 12.9 }, { price: 'R$ 12,90', earlierPrice: null }],
  [
    { discounted_price: 8, discount_percentage: 20 },
    { price: null, earlierPrice: null },
  ],
  [{ minimum_per_client: 2, maximum_per_client: 5 }, { limits: 'Min: 2 | Max: 5  por CPF' }],
  [{ minimum_per_client: 3 }, { limits: 'Min: 3 por CPF' }],
  [{ maximum_per_client: 6 }, { limits: 'Max: 6  por CPF' }],
  [{ maximum_per_client: 1 }, { limits: 'Max: 1  por CPF' }],
  [{ minimum_per_client: 1.5, maximum_per_client: 2.5 }, { limits: 'Min: 1,5 | Max: 2,5  por CPF' }],
  [{ maximum_per_client: 0.5 }, { limits: 'Max: 0,5  por CPF' }],
  [{ minimum_per_client: 1 }, { limits: null }],
  [{ end_date: '2024-12-31' }, { lastDay: '31/12' }],
  [{ end_date: 'em breve' }, { lastDay: null }],
  [
    { processing_units: units({ proportional_unit: 'KG', proportional_amount: 1, relative_price: 19.9 }) },
    { unitPrice: '1 Kg por R$ 19,90' },
  ],
  [{ processing_units: units({ proportional_unit: 'KG' }) }, { unitPrice: null }],
  [{}, { price: null, limits: null, measure: null, unitPrice: null, lastDay: null, discount: null }],
];

/**
 * A function declaration is hoisted, so the table above can call it while the module loads. A
 * `const` would throw there. The cast allows rows with only some of the fields.
 */
function units(given: Partial<NonNullable<AppSale['processing_units']>>) {
  return given as AppSale['processing_units'];
}

test.each(facts)('the card of %j says %j', (offer, told) => {
  expect(offerFacts(offer)).toMatchObject(told);
});

// Unlike the card, this line keeps a maximum of 1 and names a unit: "combo" or "combos" for combo
// and takepay offers, otherwise the product's type, or "un." if that is missing.
test.each<[Partial<AppSale>, string | null]>([
  [
    { product_type: 'UNIT', minimum_per_client: 2, maximum_per_client: 10 },
    'Min.: 2 un. / Max.: 10 un. por CPF;',
  ],
  [{ product_type: 'WEIGHT', maximum_per_client: 3 }, 'Max.: 3 kg por CPF;'],
  [{ type: 'combo', maximum_per_client: 1 }, 'Max.: 1 combo por CPF;'],
  [{ type: 'takepay', maximum_per_client: 3 }, 'Max.: 3 combos por CPF;'],
  [{ maximum_per_client: 3 }, 'Max.: 3 un. por CPF;'],
  [{ product_type: 'UNIT' }, null],
])('the limits of %j are "%s"', (offer, line) => expect(limitLine(offer)).toBe(line));

test('the notes say from which quantity a price holds, and nothing about missing data', () => {
  const offer = { price: 12, discounted_price: 9.9, minimum_per_client: 2 };
  // The minimum of 2 together with the lower price makes this a `DiscountWithMinimum`, which adds
  // the first note. The last two notes don't depend on the offer, so their wording is checked only
  // once, below.
  expect(offerNotes({ ...offer, product_type: 'WEIGHT', end_date: '2024-03-15' })).toEqual([
    '* Pague R$ 9,90 a partir do 2ª Quilograma;',
    '* Min.: 2 kg por CPF;',
    '* Oferta válida até 15/03 ou enquanto durarem os estoques;',
    anything(),
    anything(),
  ]);
  // Only `WEIGHT` has its own wording for the first note.
  expect(offerNotes({ ...offer, product_type: 'UNIT' })[0]).toBe('* Pague R$ 9,90 a partir da 2ª unidade;');
  // Without data the first four notes are null or false and are filtered out, which leaves the two
  // fixed ones.
  expect(offerNotes({})).toEqual([
    '* Sujeito à disponibilidade de estoque;',
    '* Imagem meramente ilustrativa;',
  ]);
});
