/*
 * Checks how route parameters become search parameters, when these are enough to search, and how
 * applied filters change them.
 */
import { hasSearchCriteria, paramsOf, withFilters, type SearchRoute } from './searchParams';

// The subdepartment wins over its department. 'toString' is inherited by every object, so it shows
// that only an own key of the enum counts as an order. A price of 0 or a single bound gives no
// range, and so no criterion.
test.each<[SearchRoute, expected: object, hasCriteria: boolean]>([
  [{ q: '' }, { sortBy: 'RELEVANCE' }, false],
  [{ q: 'leite' }, { search: 'leite', sortBy: 'RELEVANCE' }, true],
  [{ departmentId: '1', subdepartmentId: '101' }, { departmentId: '101' }, true],
  [{ departmentId: '77777', slugPage: 'natal' }, { departmentId: '77777', slugPage: 'natal' }, true],
  [{ brandIds: 'estancia,frescor' }, { brandIds: ['estancia', 'frescor'] }, true],
  [
    { brandIds: ['estancia'], sortBy: 'LOWER_PRICE' },
    { brandIds: ['estancia'], sortBy: 'LOWER_PRICE' },
    true,
  ],
  [{ q: 'leite', sortBy: 'toString' as never }, { sortBy: 'RELEVANCE' }, true],
  [{ minimumPrice: '10', maximumPrice: '20' }, { price: { minimumPrice: 10, maximumPrice: 20 } }, true],
  [{ minimumPrice: 0, maximumPrice: 20 }, { price: undefined }, false],
  [{ maximumPrice: 20 }, { price: undefined }, false],
])('%j', (route, expected, hasCriteria) => {
  const params = paramsOf(route);
  // Compares only the listed keys, so each case names just what matters to it.
  expect(params).toMatchObject(expected);
  expect(hasSearchCriteria(params)).toBe(hasCriteria);
});

test('filters change their own parameters and leave the others', () => {
  const params = paramsOf({ q: 'leite', brandIds: 'estancia', minimumPrice: 5, maximumPrice: 9 });
  expect(withFilters(params, { sort_by: [{ value: 'LOWER_PRICE' }] })).toEqual({
    ...params,
    sortBy: 'LOWER_PRICE',
  });
  // An empty brand list clears the brands, whereas the missing one above left them alone.
  expect(withFilters(params, { brands: [], prices: [{ value: 3 }, { value: 7 }] })).toEqual({
    ...params,
    brandIds: [],
    price: { minimumPrice: 3, maximumPrice: 7 },
  });
});
