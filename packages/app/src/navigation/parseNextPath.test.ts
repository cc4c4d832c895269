/*
 * Pairs records, finished paths and missing targets with the exact path that `parseNextPath` must
 * return.
 */
import { parseNextPath } from './parseNextPath';

// A null value empties its placeholder. Without a placeholder it is dropped but still leaves the
// "?", unlike an empty query.
test.each([
  [
    { pathname: '/order_details/[id]', query: { id: 12, back: 'home', from: null } },
    '/order_details/12?back=home',
  ],
  [
    { pathname: '/search', query: { q: 'pão & café', page: 2 } },
    '/search?q=p%C3%A3o%20%26%20caf%C3%A9&page=2',
  ],
  [{ pathname: '/raffle/[url]', query: { url: 'a/b?c' } }, '/raffle/a%2Fb%3Fc'],
  [{ pathname: '/store/[slug]', query: { slug: null } }, '/store/'],
  [{ pathname: '/a', query: { x: null } }, '/a?'],
  [{ pathname: '/a', query: {} }, '/a'],
  ['/a?b=1', '/a?b=1'],
  ['', ''],
  [undefined, ''],
])('%j is the path %s', (target, path) => {
  expect(parseNextPath(target)).toBe(path);
});
