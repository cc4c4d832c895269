/*
 * Tests the pure functions behind the picker on one small set of units: grouping and counting,
 * moving between the steps, and ordering by distance. No component is rendered.
 */
import type { Unit } from '~/graphql/stores/unitFragment';
import { nearestFirst, placeOf } from '../StoreItem/places';
import { byCode, citiesOf, statesOf } from './groups';
import { openState, stepBack, stepOf } from './steps';

/**
 * Fills in just the fields needed here; the cast hides the rest. The name doubles as the id.
 */
const unit = (name: string, city: string | null, state: string | null, coordinates?: number[]) =>
  ({
    _id: name,
    name,
    address_components: { city_name: city, federative_unit_name: state },
    location: coordinates && { coordinates },
  }) as Unit;

/**
 * São Paulo has two cities, while the other states have one each. `Online` has neither state nor
 * city, and both become empty names. Coordinates are latitude, then longitude.
 */
const units = [
  unit('Palmeiras', 'Campinas', 'São Paulo', [-22.8902, -47.0281]),
  unit('Estação', 'Campinas', 'São Paulo', [0, -47.0665]),
  unit('Ipês', 'Valinhos', 'São Paulo', [-22.9716, -46.9969]),
  unit('Serra', 'Poços', 'Minas Gerais', [-22.8905, -47.0281]),
  unit('Lago', 'Águas', 'Santa Catarina'),
  unit('Online', null, null),
];
const places = units.map(placeOf);

test('places are counted by state and by city', () => {
  expect(statesOf(places).map(({ name, count }) => [name, count])).toEqual([
    ['', 1],
    ['Minas Gerais', 1],
    ['Santa Catarina', 1],
    ['São Paulo', 3],
  ]);
  const cities = (compare?: typeof byCode) => citiesOf(places, undefined, compare).map(({ name }) => name);
  expect(cities()).toEqual(['', 'Águas', 'Campinas', 'Poços', 'Valinhos']);
  // By character code `Á` (193) comes after `V` (86), so `Águas` moves to the end.
  expect(cities(byCode)).toEqual(['', 'Campinas', 'Poços', 'Valinhos', 'Águas']);
});

test('a customer goes from state to city to store, and back', () => {
  // With no place or a single one the choice of state is skipped.
  expect([0, 1, 2].map((total) => stepOf(total, {}))).toEqual(['stores', 'stores', 'states']);

  const inSaoPaulo = openState(places, 'São Paulo');
  expect(stepOf(6, inSaoPaulo)).toBe('cities');
  expect(stepBack(places, { ...inSaoPaulo, city: 'Campinas' })).toEqual(inSaoPaulo);
  expect(stepBack(places, inSaoPaulo)).toEqual({});
  expect(stepBack(places, {})).toBeNull();

  // With a single city, `openState` fills in the city too, so going back must skip the list of
  // cities as well. The empty name is a real choice, different from undefined.
  for (const onlyCity of ['Minas Gerais', '']) {
    const choice = openState(places, onlyCity);
    expect(stepOf(6, choice)).toBe('stores');
    expect(stepBack(places, choice)).toEqual({});
  }
});

test('the nearest place comes first, and those without a distance last', () => {
  const listed = (from: Parameters<typeof nearestFirst>[1]) =>
    nearestFirst(units, from).map(({ store, distance }) => [store.name, distance]);
  // `Serra` lies 0.0003 degrees of latitude away, which is about 33 metres. `Estação` has a
  // latitude of 0 and gets null, just like the units without coordinates.
  expect(listed({ lat: -22.8902, lng: -47.0281 })).toEqual([
    ['Serra', 33],
    ['Ipês', expect.any(Number)],
    ['Palmeiras', 0],
    ['Estação', null],
    ['Lago', null],
    ['Online', null],
  ]);
  // Without a position the given order stays.
  expect(listed(null).map(([name]) => name)).toEqual(units.map(({ name }) => name));
});
