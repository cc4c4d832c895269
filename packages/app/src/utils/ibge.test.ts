/*
 * Checks the state numbers and municipality codes built from the table, then the lookup by name.
 * Saved addresses refer to states by these numbers, so a changed number would point them
 * elsewhere.
 */
import { getIdIbge, ibgeStatesCities } from './ibge';
import { slugify } from './text';

const state = (label: string) => ibgeStatesCities.find((entry) => entry.label === label)!;

test('the table numbers its states by their place in the national list', () => {
  expect(ibgeStatesCities.map(({ label }) => label)).toEqual(
    'AC AL AM AP BA CE DF ES GO MA MG MS MT PA PB PE PI PR RJ RN RO RR RS SC SE SP TO'.split(' '),
  );
  // Each value is one more than the number of municipalities in states with lower codes. RO comes
  // first with 1; its 52 municipalities put AC at 53.
  expect(['RO', 'AC', 'AM', 'BA', 'MG', 'ES', 'GO', 'DF'].map((label) => state(label).value)).toEqual([
    1, 53, 75, 1828, 2245, 3098, 5324, 5570,
  ]);
  expect(state('AP').cities[0]).toEqual({ value: 1600055, label: 'Serra do Navio' });
  expect(state('DF').cities).toEqual([{ value: 5300108, label: 'Brasília' }]);
  // `getIdIbge` returns the first city whose slug matches, so two equal slugs within a state would
  // make the second unreachable.
  for (const { cities } of ibgeStatesCities) {
    expect(new Set(cities.map(({ label }) => slugify(label))).size).toBe(cities.length);
  }
});

// The state must be its two-letter label, in either case; a full name, or a city of another state,
// gives an empty text.
test.each([
  ['sp', 'São Paulo', '3550308'],
  ['SP', 'sao paulo', '3550308'],
  ['BA', 'dias d’avila', '2910057'],
  ['DF', 'Brasília', '5300108'],
  ['São Paulo', 'São Paulo', ''],
  ['RJ', 'São Paulo', ''],
])('%s, %s has the code %p', (federativeUnit, city, code) => {
  expect(getIdIbge(federativeUnit, city)).toBe(code);
});
