/*
 * Checks the way from a route to its address and back. `addressOf` builds a path below the
 * store's, `idOf` and `privatePageAt` read parameters from such a path, and `storePath` and
 * `samePageAt` decide which store's page an address leads to. In the tables, the inputs come first
 * and the expected result last.
 */
import { addressOf, idOf } from './addressOf';
import { privatePageAt } from './privatePages';
import { samePageAt, storePath } from './storePaths';

// The paths lack the store's, which the test puts in front. An id goes into the path only where
// the page has a place for it: `order_details` does, while `pix` gets `?id=7`. A department with a
// slug loses its `departmentId`, but without a slug the id stays in the query.
test.each<[Parameters<typeof addressOf>[1], object, string | undefined]>([
  ['home', {}, ''],
  ['product_details', { id: '10071', slug: 'pão-de-queijo' }, '/produto/p%C3%A3o-de-queijo-10071'],
  ['product_details', { id: '10071', slug: null }, '/produto/10071'],
  ['search', { q: 'arroz & feijão', sortBy: undefined }, '/busca?q=arroz+%26+feij%C3%A3o'],
  ['search', { departmentId: '3', slug: 'carnes', brandIds: 'a,b' }, '/carnes?brandIds=a%2Cb'],
  ['search', { departmentId: '3' }, '/busca?departmentId=3'],
  ['checkout', {}, '/checkout/etapa-horario-entrega'],
  ['pix', { id: '7', back: true }, '/checkout/pix?id=7&back=true'],
  ['order_details', { id: '7', next: '/home' }, '/conta/pedido/7?next=%2Fhome'],
  ['raffle', {}, undefined],
])('the route %s with %j has the page %s', (route, params, path) => {
  expect(addressOf('centro', route, params)).toBe(path === undefined ? undefined : `/centro${path}`);
});

test('the end of a name in an address is the id', () => {
  // Without a hyphen `lastIndexOf` gives -1, so the slice starts at 0 and keeps the whole text.
  expect([idOf('pao-de-queijo-10071'), idOf('10071')]).toEqual(['10071', '10071']);
});

// `toEqual` ignores properties that are undefined, so the rows can leave out `tab`. The last path
// would need a page `/conta/[id]`.
test.each([
  ['/conta/pedido/7', { route: 'order_details', visitors: 'customers', params: { id: '7' } }],
  ['/checkout/carrinho', { route: 'cart', visitors: 'customers' }],
  ['/conta/toString', undefined],
  ['/conta/pedido', undefined],
])('%s is %j', (path, page) => {
  expect(privatePageAt(path)).toEqual(page);
});

// A slug that isn't plain letters, digits, "_" and "-" leads to the root, even if only a line
// break follows it.
test.each([
  ['centro', '/centro'],
  [null, '/'],
  ['', '/'],
  ['/evil.example', '/'],
  ['evil.example', '/'],
  ['centro\n', '/'],
  ['..', '/'],
])('the store %j is at %s', (slug, path) => {
  expect(storePath(slug)).toBe(path);
});

// Two slashes are harmless after the store's path, but once ".." has removed that path, they would
// begin another site's address.
test.each([
  ['/conta/pedidos?x=%2F#fim', '/centro/conta/pedidos?x=%2F#fim'],
  ['?q=pão', '/centro?q=p%C3%A3o'],
  ['/conta/../busca', '/centro/busca'],
  ['/con\nta/pe\tdidos', '/centro/conta/pedidos'],
  ['//evil.example', '/centro//evil.example'],
  // these would leave the store
  ['/..//evil.example', '/centro'],
  ['/../\t/evil.example/x', '/centro'],
  ['/../\n/evil.example/x', '/centro'],
  ['/..\r\n\\evil.example', '/centro'],
  ['\\..\\\\evil.example', '/centro'],
  ['/.\t.//evil.example', '/centro'],
  ['/%2e%2E//evil.example', '/centro'],
  ['/conta/../..//evil.example', '/centro'],
  ['/../centro-velho', '/centro'],
  ['.evil.example', '/centro'],
  ['@evil.example', '/centro'],
  ['%2F..%2F%2Fevil.example', '/centro'],
  ['https://evil.example', '/centro'],
  // this can't be decoded
  ['/100%', '/centro'],
])('the page %j of a store is at %s', (page, path) => {
  expect(storePath('centro', page)).toBe(path);
});

// Only the first segment is compared, as a whole, and replaced: "centro" within the product's name
// stays.
test.each([
  ['/centro/produto/arroz-centro-1?x=1#fim', '/norte/produto/arroz-centro-1?x=1#fim'],
  ['/centro', '/norte'],
  ['/centro-velho/busca', '/norte'],
  ['/', '/norte'],
])('from %s another store leads to %s', (location, path) => {
  expect(samePageAt('norte', location, 'centro')).toBe(path);
});
