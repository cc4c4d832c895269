/*
 * Applies list edits to a list that has changed since they were made, and checks that each lands
 * on the right item and isn't made twice.
 */
import { addItem, deleteItem, tickItem, type ListEdit } from './clubList';

/**
 * Writes a list as words, where `*` marks a ticked item.
 */
const read = (text: string) =>
  text.split(' ').map((word) => ({ name: word.replace('*', ''), checked: word.includes('*') }));
const write = (items: ReturnType<typeof read>) =>
  items.map(({ name, checked }) => name + (checked ? '*' : '')).join(' ');

/**
 * "milk" occurs twice, so index 2 means the second milk, wherever that is in the changed list.
 */
const shown = read('milk bread milk');

/** Each edit is made from the list `shown`, and then applied to a list that somebody else has changed meanwhile. */
test.each<[string, ListEdit, string, string]>([
  ['a tick', tickItem(shown, 2, true), 'eggs milk milk', 'eggs milk milk*'],
  ['a tick on a deleted item', tickItem(shown, 1, true), 'milk milk', 'milk milk'],
  ['a deletion', deleteItem(shown, 0), 'milk* bread* milk', 'bread* milk'],
  ['a deletion that is already saved', deleteItem(shown, 0), 'bread milk', 'bread milk'],
  ['an addition', addItem(shown, 'milk'), 'bread milk milk', 'bread milk milk milk'],
  [
    'an addition that is already saved',
    addItem(shown, 'milk'),
    'milk bread milk milk*',
    'milk bread milk milk*',
  ],
])('%s', (_, { change, isIn }, held, expected) => {
  const items = read(held);
  const changed = isIn(items) ? items : change(items);
  expect(write(changed)).toBe(expected);
  // This also holds for a tick on a deleted item: with nothing left to tick, the edit counts as
  // done.
  expect(isIn(changed)).toBe(true);
});
