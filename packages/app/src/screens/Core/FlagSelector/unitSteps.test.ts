/*
 * Checks with two tables of cases which step comes first for a list of units, and which unit is
 * taken without asking. Both functions work on plain values, so a few small made-up units are
 * enough and nothing is rendered.
 */
import type { Unit } from '~/graphql/stores/unitFragment';
import { autoSelectedUnit, firstUnitStep } from './unitSteps';

/**
 * Without a city, `city && …` leaves the address undefined. The cast lets such a partial object
 * pass as a `Unit`.
 */
const unit = (_id: string, city?: string, state?: string) =>
  ({ _id, address_components: city && { city_name: city, federative_unit_name: state } }) as Unit;

const salvador = unit('1', 'Salvador', 'Bahia');
const feira = unit('2', 'Feira', 'Bahia');
const recife = unit('3', 'Recife', 'Pernambuco');

// A missing address counts as a value of its own: Salvador and unit 4 give the set {'Bahia',
// null}, whose size of 2 leads to the states.
test.each([
  ['two states', [salvador, recife], false, 'states'],
  ['two states, and a known position', [salvador, recife], true, 'stores'],
  ['two cities of one state', [salvador, feira], false, 'cities'],
  ['one city', [salvador, salvador], false, 'stores'],
  ['a unit without an address beside others', [salvador, unit('4')], false, 'states'],
  ['none', [], false, 'stores'],
])('units in %s', (_, units, hasPosition, step) => {
  expect(firstUnitStep(units, hasPosition)).toBe(`store_selection_${step}`);
});

const remembered = { flagId: 'hiper', storeByFlag: {}, selectedUnitId: '3' };
const units = [salvador, feira, recife];

// `{ bairro: '2' }` isn't empty, so only 'hiper' is looked up in it, and the selected unit '3' is
// not considered.
test.each([
  ['the unit last chosen under the flag', units, { ...remembered, storeByFlag: { hiper: '2' } }, '2'],
  ['the unit in use, before any was chosen under a flag', units, remembered, '3'],
  ['no unit of another flag', units, { ...remembered, storeByFlag: { bairro: '2' } }, undefined],
  ['no unit that is gone', units, { ...remembered, selectedUnitId: '9' }, undefined],
  ['the only unit of the flag', [feira], { ...remembered, storeByFlag: { bairro: '1' } }, '2'],
  ['the only unit, also when the customer wants to choose', [feira], undefined, '2'],
  ['nothing, when the customer wants to choose', units, undefined, undefined],
])('%s is selected without asking', (_, offered, memory, id) => {
  expect(autoSelectedUnit(offered, memory)?._id).toBe(id);
});
