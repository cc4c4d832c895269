/*
 * Takes one customer from the slides of the first start to the coupon sheet in the cart, and hands
 * a screen of each kind to `expectAccessible`. The stops share a single page and build on one
 * another, so their order can't be changed freely. Many of them wait for something visible first,
 * because the check reads the page once and doesn't retry.
 */
import { expect, test } from '@playwright/test';
import { expectAccessible } from './accessible';
import { enter, identify, open, openMenu, ownShop, press, tab } from './customer';

// otherwise colours are checked while elements still fade in
test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('one screen of each kind works with screen readers and voice control, and is easy to read', async ({
  page,
}) => {
  await open(page, ownShop('pomarim'));
  await expect(page.getByRole('button', { name: 'Próximo' })).toBeVisible();
  await expectAccessible(page, 'slides');
  await enter(page, ['Pular tutorial', 'Comprar online', 'Retirar na loja', /São Paulo/]);
  await expectAccessible(page, 'a choice');
  await enter(page, [/Campinas/, /Pomarim Estação/]);

  // Looked up anew at each use, so it still finds the card after the search, the menu and the
  // login.
  const product = page.getByRole('link', { name: /Ovos caipiras/ }).first();
  await expect(product).toBeVisible();
  await expectAccessible(page, 'a home');
  await press(page, /Buscar/);
  await page.getByRole('searchbox').fill('leite');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/Resultados/).first()).toBeVisible();
  await expectAccessible(page, 'results');
  await press(page, 'Voltar');
  await openMenu(page);
  await expectAccessible(page, 'the menu');
  await press(page, 'Entrar');
  await expect(page.getByLabel('Informe o e-mail, CPF ou CNPJ')).toBeVisible();
  await expectAccessible(page, 'a form');
  await identify(page, 'maria@exemplo.com.br');
  await expect(tab(page, 'Loja')).toBeVisible();

  await product.getByRole('button', { name: 'Aumentar a quantidade' }).click();
  // Aims at the words, because the card also holds buttons that would take the press for
  // themselves.
  await product.getByText(/Ovos caipiras/).click();
  await expect(page.getByRole('heading', { name: /Ovos caipiras/ })).toBeVisible();
  await expectAccessible(page, 'details');
  await page
    .getByRole('link', { name: /^Carrinho/ })
    .last()
    .click();
  await press(page, 'Inserir cupom');
  await expect(page.getByRole('dialog')).toBeVisible();
  await expectAccessible(page, 'a list with a sheet');
});
