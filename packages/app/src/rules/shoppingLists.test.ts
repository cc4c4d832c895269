/*
 * Checks which lists start out ticked for some products, and what is sent once the customer has
 * chosen.
 */
import { listsWith, placementsOf } from './shoppingLists';

const list = (id: string, ...products: string[]) => ({ id, items: products.map((modelId) => ({ modelId })) });
const lists = [list('week', 'milk', 'rice'), list('party', 'beer', 'milk'), list('empty')];

test('a list is ticked if all of the products are on it', () => {
  expect(listsWith(lists, ['milk'])).toEqual(['week', 'party']);
  expect(listsWith(lists, ['milk', 'beer'])).toEqual(['party']);
  expect(listsWith(lists, ['soap'])).toEqual([]);
});

// In the second case `week` was ticked and isn't chosen, so milk leaves it. In the third, soap and
// eggs end up on the same lists and share one placement, while milk and beer also keep their old
// lists.
test.each([
  ['one more list', ['milk'], ['week', 'party', 'empty'], [[['milk'], ['week', 'party', 'empty']]]],
  ['another list for one of them', ['milk'], ['party'], [[['milk'], ['party']]]],
  // no list has the whole cart, so none was ticked, and each product stays on its lists
  [
    'the cart on a new list',
    ['milk', 'soap', 'eggs', 'beer'],
    ['empty'],
    [
      [['milk'], ['empty', 'week', 'party']],
      [['soap', 'eggs'], ['empty']],
      [['beer'], ['empty', 'party']],
    ],
  ],
])('%s', (_, products, chosen, expected) => {
  const placements = placementsOf(lists, products, { before: listsWith(lists, products), chosen });
  expect(placements.map(({ modelIds, shoppingListIds }) => [modelIds, shoppingListIds])).toEqual(expected);
});
