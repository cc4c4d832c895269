/*
 * Checks the one-line addresses of stores and the texts for distances. Absent parts of an address
 * drop out with their separators, except the number, which gets a fixed text.
 */
import type { Store } from '~/graphql/stores/storeFragment';
import { distanceMeasure } from '~/components/kit/RoundedDistance/distanceMeasure';
import { placeOf } from './places';

const campinas = { id: '1', name: 'Campinas', state: { name: 'São Paulo', federativeUnit: 'SP' } };

test.each([
  [
    { street: 'Rua do Lago', number: '75', neighborhood: 'Centro', city: campinas },
    'Rua do Lago, 75, Centro, Campinas - SP',
  ],
  [
    { street: 'Rua dos Ipês', number: null, neighborhood: 'Vila', city: { ...campinas, state: null } },
    'Rua dos Ipês, Sem Número, Vila, Campinas',
  ],
  [{ street: 'Rua X', number: null, neighborhood: null, city: campinas }, 'Rua X, Sem Número, Campinas - SP'],
  [null, ''],
])('the address line of a store: %#', (address, line) => {
  // The object has no `_id`, so `placeOf` treats it as a store and not as a club unit.
  expect(placeOf({ id: '1', name: 'Loja', address } as Store).address).toBe(line);
});

// Metres last up to and including 1000; beyond that the text is in rounded kilometres, so 1499
// gives 1 and 1500 gives 2.
test.each([
  [null, '- km'],
  [0, '- km'],
  [950, '950 m'],
  [1000, '1000 m'],
  [1001, '1 km'],
  [1499, '1 km'],
  [1500, '2 km'],
])('%s metres are shown as %s', (metres, shown) => {
  expect(Object.values(distanceMeasure(metres)).join(' ')).toBe(shown);
});
