import { storage } from '~/platform/storage';
import { makeVarPersisted } from './variables';

const cases: [string, string | null, unknown, unknown, string | null][] = [
  ['a first start takes the default and stores it', null, true, true, 'true'],
  ['a first start stores no empty default', null, null, null, null],
  ['a stored value is read', '"12"', null, '12', '"12"'],
  ['an unreadable value is replaced by the default', '{"7":', {}, {}, '{}'],
  ['a value that isn’t an id is ignored', '["12"]', null, null, null],
];

it.each(cases)('%s', (_, stored, defaultValue, value, storedAfter) => {
  storage.remove('choice');
  if (stored) storage.write('choice', stored);
  expect(makeVarPersisted('choice', defaultValue)()).toEqual(value);
  expect(storage.read('choice')).toBe(storedAfter);
});

it('stores every change, and removes what is empty', () => {
  const choice = makeVarPersisted<string | null>('choice', null);
  choice('1');
  choice('2');
  expect(storage.read('choice')).toBe('"2"');
  choice('');
  expect(storage.read('choice')).toBeNull();
});
