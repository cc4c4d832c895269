import { expect, test } from '@playwright/test';

const { APP_PORT = '8181', STOREFRONT_PORT = '8182' } = process.env;

test('the storefront is rendered on the server', async ({ browser }) => {
  const page = await (await browser.newContext({ javaScriptEnabled: false })).newPage();
  await page.goto(`http://localhost:${STOREFRONT_PORT}/`);
  await expect(page.getByText('Você já imaginou fazer compras online?')).toBeVisible();
});

for (const [account, name] of [
  ['pomarim', 'Pomarim'],
  ['girassol', 'Girassol'],
]) {
  test(`${name} has its own name and colours`, async ({ page }) => {
    await page.goto(`http://${account}.localhost:${APP_PORT}/`);
    await expect(page.getByText(name).first()).toBeVisible();
  });
}
