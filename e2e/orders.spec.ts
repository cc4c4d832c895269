/*
 * Follows a customer from the list of orders to the oldest one and back into the cart with its
 * goods, and checks the accessibility of both pages on the way. Each step needs the page that the
 * one before has opened.
 */
import { expect, test } from '@playwright/test';
import { expectAccessible } from './accessible';
import { logIn, openMenu, ownShop, press, reachShop } from './customer';

// otherwise colours are checked while elements still fade in
test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('an old order is found at the end of the list and bought again', async ({ page }) => {
  await reachShop(page, ownShop('pomarim'), /Pomarim Palmeiras/);
  await logIn(page, 'maria@exemplo.com.br');
  await openMenu(page);
  await press(page, 'Compras');
  await expect(page.getByText(/^Amanhã - 08:00/)).toBeVisible();
  await expectAccessible(page, 'orders');

  const oldest = page.getByRole('link', { name: /^Pedido número: 46173/ });
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
  await page.getByTestId('orders').hover();
  // One turn may not reach the end if more orders are loaded on the way, so it is repeated until
  // the order is in view.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(oldest).toBeInViewport({ timeout: 100 });
  }).toPass();
  await oldest.click();
  await expect(page.getByText('Itens da compra')).toBeVisible();
  await expectAccessible(page, 'an order');

  await page.getByTestId('rebuy_footer_buton').click();
  await press(page, 'Sim');
  await press(page, /^Sem estoque: 1 produto/);
  await expect(page.getByText('Manjericão maço', { exact: true })).toBeVisible();
  await press(page, 'Continuar');
  await expect(page.getByRole('heading', { name: 'Carrinho' })).toBeVisible();
  await expect(page.getByTestId('cart').getByRole('group')).toHaveCount(5);
});
