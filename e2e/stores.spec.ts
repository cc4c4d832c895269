/*
 * Leads a customer through the stores of a retailer: over a map with 200 of them by keyboard, and
 * into a partner's site and out again. Both tests start at the home of their own account and reach
 * their page through the menu.
 */
import { expect, test } from '@playwright/test';
import { expectAccessible } from './accessible';
import { control, openMenu, ownShop, press, reachHome, tab } from './customer';

// without reduced motion, the map moves for a while and colours are checked while elements still fade in
test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('a customer finds one of 200 stores on the map by keyboard alone, and chooses it', async ({ page }) => {
  const account = ownShop('pomarim');
  await control(page, 'change', { account, storeCount: 200 });
  await reachHome(page, account);
  await openMenu(page);
  await press(page, 'Nossas lojas');
  const marks = page.getByRole('application').getByRole('button');
  await expect(marks.first()).toBeVisible();
  await expectAccessible(page, 'a map');

  const focused = () => page.evaluate(() => document.activeElement?.ariaLabel);
  await page.getByRole('application').focus();
  // Repeats until the focus stands on a single store, whose label is a name and a number, such as
  // "Loja 57". A label that ends in "lojas" stands for several; Enter opens it, and the next Tab
  // goes on from there.
  await expect(async () => {
    await page.keyboard.press('Tab');
    if (/lojas$/.test((await focused()) ?? '')) await page.keyboard.press('Enter');
    expect(await focused()).toMatch(/^\D+ \d+$/);
  }).toPass({ intervals: [50] });
  const store = (await focused())!;
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: store })).toBeVisible();
  await expectAccessible(page, 'a store');
  await press(page, 'Ver ofertas');
  await expect(tab(page, 'Clube')).toBeVisible();
});

test('inside a partner’s site "back" leads through its pages, and then out of it', async ({ page }) => {
  await reachHome(page, ownShop('pomarim'));
  await openMenu(page);
  await press(page, 'Loja parceira');
  const site = page.frameLocator('iframe');
  const shown = (title: string) => expect(site.getByRole('heading', { name: title })).toBeVisible();
  await shown('Loja parceira');
  await site.getByRole('link', { name: 'Receitas da semana' }).click();
  await shown('Receitas da semana');
  await press(page, 'Voltar');
  await shown('Loja parceira');
  // The site is at its first page again, so this step leaves it, and has to be confirmed first.
  await press(page, 'Voltar');
  await press(page, 'Confirmar');
  await expect(tab(page, /Loja|Clube/)).toBeVisible();
});
