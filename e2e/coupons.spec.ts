/*
 * Covers what members can save with: coupons, which are added, exchanged and used up, and
 * cashback, which becomes a discount. Both tests log in on a fresh copy of a retailer, so they
 * start from the untouched sample data, for example with four coupons available.
 */
import { expect, test } from '@playwright/test';
import { expectAccessible } from './accessible';
import { control, logIn, openMenu, ownShop, press, reachHome } from './customer';

// otherwise colours are checked while elements still fade in
test.use({ contextOptions: { reducedMotion: 'reduce' } });

const email = 'maria@exemplo.com.br';

test('a member adds a coupon by its code, activates it instead of another, and uses it in a shop', async ({
  page,
}) => {
  const account = ownShop('pomarim');
  await reachHome(page, account);
  await logIn(page, email);
  await openMenu(page);
  await press(page, 'Cupons');
  await expect(page.getByText('4 CUPONS DISPONÍVEIS')).toBeVisible();
  await expectAccessible(page, 'the wallet');

  await press(page, 'Inserir');
  await page.getByPlaceholder('Ex: DESCONTO20').fill('padaria6');
  await expectAccessible(page, 'the field for a code');
  await page.keyboard.press('Enter');
  await press(page, 'Ver condições');
  await expectAccessible(page, 'a coupon');
  await press(page, 'Ativar cupom');
  // This question comes up because another coupon is active, and only one can be at a time.
  await press(page, 'Continuar, quero substituir');
  await expect(page.getByText('Cupom ativado!')).toBeVisible();
  await page.getByTestId('backButton').last().click();

  await expect(page.getByRole('button', { name: 'Desativar: Padaria' })).toBeVisible();
  // The gateway plays the purchase in a shop. The page isn't reloaded afterwards, so the app has
  // to notice by itself that the coupon is used up.
  await control(page, 'buy', { account, email });
  await expect(page.getByText('CUPOM ATIVO')).toBeHidden();
  await page.getByRole('link', { name: 'Histórico' }).click();
  await expect(page.getByText('PADARIA', { exact: true })).toBeVisible();
  await expectAccessible(page, 'used coupons');
});

test('a member turns the cashback into a discount', async ({ page }) => {
  await reachHome(page, ownShop('girassol'));
  await logIn(page, email);
  await openMenu(page);
  await press(page, /^Cashback/);
  await expect(page.getByRole('link', { name: /^Vinho Tinto Seco/ })).toBeVisible();
  await expectAccessible(page, 'the cashback');
  await press(page, 'UTILIZAR CASHBACK');
  // An impatient double click must end in the same state as a single one: an active discount, with
  // the button disabled.
  await page.getByRole('button', { name: 'Continuar' }).dblclick();
  await expect(page.getByRole('button', { name: 'DESCONTO DE CASHBACK ATIVO' })).toBeDisabled();
  await expect(page.getByText('R$ 19,75')).toBeVisible();
});
