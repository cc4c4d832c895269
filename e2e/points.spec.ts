/*
 * Lets a member trade points for a voucher, cancel it, and find the cancellation in the statement.
 * The balance is checked after each step, so it also shows that the step has been completed.
 */
import { expect, test } from '@playwright/test';
import { expectAccessible } from './accessible';
import { logIn, openMenu, ownShop, press, reachHome } from './customer';

// otherwise colours are checked while elements still fade in
test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('a member learns what points are, trades some for a voucher and takes them back', async ({ page }) => {
  await reachHome(page, ownShop('girassol'));
  await logIn(page, 'maria@exemplo.com.br');
  await openMenu(page);
  await press(page, 'Pontos');
  await press(page, 'Entendi');
  await expect(page.getByText('3.156 pontos')).toBeVisible();
  await expectAccessible(page, 'points');

  // The trade costs 800 points: 3.156 − 800 = 2.356. Cancelling the voucher has to give back all
  // of them, so the balance returns to 3.156.
  await press(page, /^TROCAR.*800/);
  await press(page, 'Confirmar');
  await press(page, 'OK');
  await expect(page.getByText('2.356 pontos')).toBeVisible();
  await press(page, 'CANCELAR VOUCHER');
  await press(page, 'Sim');
  await expect(page.getByText('3.156 pontos')).toBeVisible();
  await page.getByRole('link', { name: 'HISTÓRICO DE PONTUAÇÃO' }).click();
  await press(page, /^Cancelamento de voucher, 800/);
  await expect(page.getByText('Voucher cancelado: R$ 10,00')).toBeVisible();
  await expectAccessible(page, 'a statement');
});
