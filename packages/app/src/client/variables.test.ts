/*
 * Checks which value a persisted variable starts with and what the storage holds afterwards, for
 * missing, readable, broken and wrongly shaped entries, and that later changes are stored too.
 */
import { storage } from '~/platform/storage';
import { isFlag, isRecordOf, isText } from '~/utils/readJson';
import { makeVarPersisted } from './variables';

const cases: [
  string,
  string | null,
  unknown,
  (value: unknown) => value is unknown,
  unknown,
  string | null,
][] = [
  ['a first start takes the default and stores it', null, true, isFlag, true, 'true'],
  ['a first start stores no empty default', null, null, isText, null, null],
  ['a stored value is read', '"12"', null, isText, '12', '"12"'],
  ['an unreadable value is replaced by the default', '{"7":', {}, isRecordOf(isText), {}, '{}'],
  ['so is a value of another shape', '{"7":null}', {}, isRecordOf(isText), {}, '{}'],
];

it.each(cases)('%s', (_, stored, defaultValue, isOfItsKind, value, storedAfter) => {
  storage.remove('choice');
  // `null` means that there is no entry, so the storage stays as the removal left it.
  if (stored) storage.write('choice', stored);
  expect(makeVarPersisted('choice', defaultValue, isOfItsKind)()).toEqual(value);
  expect(storage.read('choice')).toBe(storedAfter);
});

it('stores every change, and removes what is empty', () => {
  const choice = makeVarPersisted<string | null>('choice', null, isText);
  choice('1');
  // One registration hears one change, so only a second change shows that the variable goes on
  // listening.
  choice('2');
  expect(storage.read('choice')).toBe('"2"');
  choice('');
  expect(storage.read('choice')).toBeNull();
});
