/*
 * Runs small text functions on sample inputs and compares the results exactly. One table covers
 * functions from several modules, so each row carries the function itself.
 */
import { normalizeHost } from './hosts';
import { parseRouteName } from '~/navigation/routeNames';
import { matches, normalizeUsername, slugify } from './text';

// "- A" becomes "--a" and then "-a": `slugify` trims spaces and merges hyphens, but keeps a
// leading one.
test.each([
  [slugify, 'São Paulo', 'sao-paulo'],
  [slugify, "Olho D'Água Grande", 'olho-dagua-grande'],
  [slugify, ' A - B ', 'a-b'],
  [slugify, '- A', '-a'],
  [normalizeUsername, ' 123.456.789-09 ', '12345678909'],
  [normalizeUsername, ' ana.souza@loja.com ', 'ana.souza@loja.com'],
  [normalizeHost, 'https://www.loja.com.br/', 'loja.com.br'],
  [normalizeHost, 'http://www.loja.com.br', 'http://loja.com.br'],
  [parseRouteName, 'tab_club_home', 'Home'],
  [parseRouteName, 'constructor', 'constructor'],
])('%p of %p is %p', (change, text, changed) => {
  expect(change(text)).toBe(changed);
});

// An empty search finds the first record, because every string includes the empty one.
test.each(['SÃO', 'sao p', ' paulo ', ''])('"%s" finds São Paulo', (search) => {
  expect([{ name: 'São Paulo' }, { name: 'Acre' }].find(matches(search))?.name).toBe('São Paulo');
});
