/*
 * Checks the choice between creating, updating and doing nothing, and the conversion of form
 * values into a stored address.
 */
import { addressDefaultValues } from '~/components/address/AddressForm/addressValues';
import { parseAddress } from './addressRecords';
import { saveStep } from './saveStep';

/**
 * The table passes a copy of these values as `saved` in one row, which proves that content is
 * compared and not identity.
 */
const typed = { ...addressDefaultValues, street: 'Rua A' };
/**
 * Differs from `typed` in the number alone; one changed field is enough for another save.
 */
const other = { ...typed, number: '10' };

test.each([
  ['the first press', { typed, hasRecord: false }, 'create'],
  ['an address that is edited', { typed, hasRecord: true }, 'update'],
  ['a second press', { typed, saved: { ...typed }, hasRecord: true }, 'nothing'],
  ['a second press with other values', { typed: other, saved: typed, hasRecord: true }, 'update'],
  [
    'another address after one that no store serves',
    { typed: other, saved: typed, hasRecord: false },
    'create',
  ],
  ['the same one again', { typed, saved: typed, hasRecord: false }, 'nothing'],
])('%s', (_, press, step) => {
  expect(saveStep(press)).toBe(step);
});

test('the stored address has the id of its record, or no id without one', () => {
  // The values have an id of their own, which must not become the id of the stored address.
  const values = { ...typed, id: '3509502', postalCode: '13101-200' };
  expect(parseAddress(values, { id: '7', main: true })).toMatchObject({ id: '7', main: true });
  expect(parseAddress(values)).toMatchObject({
    id: '',
    main: false,
    postalCode: '13101200',
    coordinates: null,
  });
});
