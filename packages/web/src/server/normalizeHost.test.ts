/*
 * Checks an address with https, one with http, whose protocol stays, and none.
 */
import { normalizeHost } from './normalizeHost';

test.each([
  ['https://www.loja.example/', 'loja.example'],
  ['http://www.loja.example', 'http://loja.example'],
  [undefined, ''],
])('%s is the host %s', (domain, host) => {
  expect(normalizeHost(domain)).toBe(host);
});
