/*
 * Checks which tabs and menu entries an account with a shop, a club or both gets, in their exact
 * order. The groups of names at the top are combined into the expected entries of each account,
 * and the loop makes one test of each row.
 */
import { expect, test, type Locator } from '@playwright/test';
import { openMenu, reachHome } from './customer';

/**
 * Reads the aria-label attribute and not the visible text. A button without one gives null and
 * fails the comparison.
 */
const names = (buttons: Locator) => buttons.evaluateAll((all) => all.map((one) => one.ariaLabel));

const own = ['Notificações', 'Configurações'];
const shop = ['Compras', 'Listas', 'Departamentos'];
const club = [
  'Ofertas',
  'Cupons',
  'Pontos',
  'Cashback',
  'Como funciona o cashback',
  'Sorteios',
  'Encartes',
  'Quanto economizei',
  'Cupom verde',
];
const both = [
  'Nossas lojas',
  'Receitas',
  'Clube do café',
  'Loja parceira',
  'Fale conosco',
  'Trabalhe conosco',
  'Entrar',
];

// What stands in the bottom bar is left out of the menu in the rows with one half only. So
// slice(2) drops "Ofertas" and "Cupons", which must stay the first two names of the club.
for (const { account, what, tabs, entries } of [
  {
    account: 'pomarim',
    what: 'a shop and a club',
    tabs: ['Loja', 'Clube', 'Mais'],
    entries: [...own, ...shop, ...club, ...both],
  },
  {
    account: 'azulao',
    what: 'a shop alone',
    tabs: ['Loja', 'Compras', 'Lista de compras', 'Mais'],
    entries: [...own, 'Departamentos', ...both],
  },
  {
    account: 'girassol',
    what: 'a club alone',
    tabs: ['Clube', 'Ofertas', 'Cupons', 'Mais'],
    entries: [...own, ...club.slice(2), 'Listas', ...both],
  },
]) {
  test(`${what} fills the bottom bar and the menu, and the next start opens its home`, async ({ page }) => {
    await reachHome(page, account);
    await page.reload();
    await expect.poll(() => names(page.getByRole('tab'))).toEqual(tabs);

    await openMenu(page);
    await expect.poll(() => names(page.getByRole('dialog').getByRole('button'))).toEqual(entries);
    await page.keyboard.press('Escape');
    await expect(page.getByRole('tab', { name: 'Mais' })).toBeFocused();
  });
}
