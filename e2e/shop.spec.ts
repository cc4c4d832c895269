/*
 * Takes a customer from the product list to the cart and on to the checkout, and moves a cart to
 * another store. `card`, `plus` and `cartBar` are locators that are looked up at each use, so they
 * stay valid across logins, reloads and a change of store. The cart bar's total shows whether the
 * taps were counted, and `control` shows what the server was sent.
 */
import { expect, test, type Page } from '@playwright/test';
import { control, identify, logIn, ownShop, press, reachShop } from './customer';

const eggs = /Ovos caipiras/;
/**
 * A name may match several cards, and a click on more than one element would fail.
 */
const card = (page: Page, name: RegExp) => page.getByRole('link', { name }).first();
const plus = (page: Page, name: RegExp) =>
  card(page, name).getByRole('button', { name: 'Aumentar a quantidade' });
const cartBar = (page: Page) => page.getByRole('link', { name: /^Carrinho/ });

test('a guest who presses + logs in, continues at the same product, and reaches the checkout', async ({
  page,
}) => {
  const account = ownShop('pomarim');
  await reachShop(page, account);
  await plus(page, eggs).click();
  await press(page, 'Confirmar');
  await identify(page, 'maria@exemplo.com.br');
  await expect(card(page, eggs)).toBeInViewport();

  for (let tap = 0; tap < 3; tap++) await plus(page, eggs).click();
  // Three times R$ 15,29 is R$ 45,87, so the guest's tap before the login isn't counted. `\s` also
  // matches a no-break space after the currency sign.
  await expect(cartBar(page)).toHaveText(/R\$\s45,87.*3 itens/);
  const saved = async () =>
    (await control(page, 'requests', { account, operation: 'AddOrUpdateCartItem' })).map(
      ({ variables }: { variables: { data: { quantity: number } } }) => variables.data.quantity,
    );
  // on a busy computer the taps may be sent in several requests
  await expect.poll(async () => (await saved()).at(-1)).toBe(3);

  await page.reload();
  await expect(cartBar(page)).toHaveText(/R\$\s45,87.*3 itens/);
  await cartBar(page).press('Enter');
  await press(page, 'Avançar');
  await expect(page.getByRole('heading', { name: 'Agendamento' })).toBeVisible();
});

test('before the cart moves to a store with other prices, the customer is asked', async ({ page }) => {
  await reachShop(page, ownShop('pomarim'));
  await logIn(page, 'maria@exemplo.com.br');
  await plus(page, eggs).click();
  await expect(cartBar(page)).toHaveText(/R\$\s15,29/);

  const changeStore = async () => {
    await press(page, /Retirar em Pomarim Estação/);
    await press(page, /Pomarim Palmeiras/);
  };
  await changeStore();
  await press(page, 'Cancelar');
  await expect(cartBar(page)).toHaveText(/R\$\s15,29/);

  // This starts from Pomarim Estação again, which works only if cancelling has kept the store.
  await changeStore();
  await press(page, 'Continuar');
  await expect(page.getByRole('button', { name: /Retirar em Pomarim Palmeiras/ })).toBeVisible();
  await expect(cartBar(page)).toHaveText(/R\$\s15,20/); // R$ 14,90 plus the store's service charge
});
