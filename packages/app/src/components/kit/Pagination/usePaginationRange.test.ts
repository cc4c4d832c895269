/*
 * Checks the page lists of `paginationRange` as joined text, on both sides of the pages where dots
 * appear and of the longest list shown in full.
 */
import { paginationRange } from './usePaginationRange';

test.each([
  [10, 1, '1 2 3 4 5 ... 10'],
  [10, 3, '1 2 3 4 5 ... 10'],
  [10, 4, '1 ... 3 4 5 ... 10'],
  [10, 6, '1 ... 5 6 7 ... 10'],
  [10, 7, '1 ... 6 7 8 9 10'],
  [10, 10, '1 ... 6 7 8 9 10'],
  [7, 3, '1 2 3 4 5 ... 7'],
  [7, 4, '1 ... 3 4 5 6 7'],
  [6, 5, '1 2 3 4 5 6'],
  [1, 1, '1'],
  [0, 1, ''],
])('of %i pages, page %i offers %s', (totalPages, currentPage, offered) => {
  expect(paginationRange(totalPages, currentPage).join(' ')).toBe(offered);
});
