import { expect, test, type Page } from '@playwright/test';
import { control, identify, ownShop } from './customer';

const { STOREFRONT_PORT = '8182' } = process.env;
const shop = (account: string, path = '') => `http://${account}.localhost:${STOREFRONT_PORT}/${path}`;

const price = (page: Page) => page.getByTestId('price').first();
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

for (const [path, title, text, link] of [
  ['', 'Azulão', 'Selecione uma de nossas lojas', 'azulao-batel'],
  ['azulao-batel', 'Azulão Batel', 'Ofertas da semana', 'azulao-batel/produto/'],
  ['azulao-batel/categorias', 'Departamentos - Azulão Batel', 'Hortifrúti', 'azulao-batel/hortifruti'],
  ['azulao-batel/produto/picanha-10071', 'Picanha Estância resfriada', 'R$ 74,90', 'azulao-batel/produto/'],
  ['azulao-batel/combo/cesta-1', 'Cesta do café da manhã', 'Produtos do combo', 'azulao-batel/produto/'],
] as const) {
  test(`/${path} can be read and followed before any script runs`, async ({ browser }) => {
    const page = await (await browser.newContext({ javaScriptEnabled: false })).newPage();
    await page.goto(shop('azulao', path));
    await expect(page).toHaveTitle(new RegExp(`^${title}`));
    await expect(page.locator('meta[name=description]')).toHaveAttribute('content', /\S/);
    await expect(page.getByText(text).first()).toBeVisible();
    await expect(page.locator(`a[href^="/${link}"]`).first()).toBeVisible();
  });
}

test('a guest chooses a store, logs in at the first "+", and finds the cart on every page', async ({
  page,
}) => {
  await page.goto(shop(ownShop('pomarim')));
  await page.getByRole('link', { name: /Pomarim Estação/ }).click();
  await tap(page, 'Aumentar a quantidade');
  await tap(page, 'Confirmar');
  await identify(page, 'maria@exemplo.com.br');
  await tap(page, 'Aumentar a quantidade');

  const cart = page.getByRole('link', { name: /^Carrinho: 1, R\$/ });
  await expect(cart).toBeVisible();
  await page.reload();
  await cart.click();
  await expect(page.getByRole('heading', { name: 'Carrinho' })).toBeVisible();
  await expect(page.getByText('Morango bandeja 250 g')).toBeVisible();
});

test('another store shows the same page at its own price, and is where the next visit begins', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(shop('pomarim', 'pomarim-palmeiras/produto/picanha-10071'));
  await expect(price(page)).toContainText('R$ 74,90');
  await tap(page, /Você está navegando pela loja/);
  await page
    .getByRole('dialog')
    .getByRole('link', { name: /Pomarim Estação/ })
    .click();
  await expect(price(page)).toContainText('R$ 77,09');

  await page.goto(shop('pomarim'));
  await expect(page).toHaveURL(/pomarim-estacao$/);
});

test('what stands in an address, a cookie or a name never leads or runs elsewhere', async ({
  page,
  request,
}) => {
  const account = ownShop('pomarim');
  const name = '</script><script>alert(1)</script>';
  await control(page, 'change', { account, products: { 'Picanha Estância resfriada': { name } } });
  page.on('dialog', () => expect('a script').toBe('a text'));
  await page.goto(shop(account, 'pomarim-palmeiras/produto/x-10071'));
  await expect(page.getByRole('heading', { name })).toBeVisible();

  for (const [path, status, location, headers] of [
    ['%2Fevil.example/conta/pedidos', 404],
    ['pomarim-lago/conta/pedidos', 307, '/pomarim-lago/conta/login'],
    ['nada', 404],
    ['nada/produto/x-10071', 404],
    ['_tenants/azulao.localhost/azulao-batel', 307, '/'],
    ['', 200, undefined, { cookie: 'favorite_store=//evil.example' }],
    ['', 404, undefined, { host: 'evil.example' }],
    ['', 200, undefined, { 'x-forwarded-host': 'evil.example' }],
  ] as const) {
    const address = `http://localhost:${STOREFRONT_PORT}/${path}`;
    const answer = await request.get(address, { headers: { ...headers }, maxRedirects: 0 });
    expect([path, answer.status(), answer.headers().location]).toEqual([path, status, location]);
  }
});
