/*
 * Takes a filled cart through the checkout: on a small window, after the session has ended, by
 * keyboard alone, and with an answer that gets lost. Each test makes its own copy of the retailer,
 * so the requests it reads back from the gateway and the faults it orders there concern no other
 * test. Faults are ordered just before the step they are meant for, because they apply to the next
 * matching request.
 */
import { expect, test, type Locator, type Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { control, identify, logIn, ownShop, press, reachShop } from './customer';

// otherwise colours are checked while elements still fade in
test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * The button has the same name on other products, so it is looked up inside the card of the eggs.
 */
const plus = (page: Page) =>
  page
    .getByRole('link', { name: /Ovos caipiras/ })
    .first()
    .getByRole('button', { name: 'Aumentar a quantidade' });

/** Logs Maria in, puts four boxes of eggs into her cart and opens it. */
async function fillCart(page: Page, account: string) {
  await reachShop(page, account, /Pomarim Palmeiras/);
  await logIn(page, 'maria@exemplo.com.br');
  for (let tap = 0; tap < 4; tap++) await plus(page).click();
  await page.getByRole('link', { name: /^Carrinho/ }).click();
}

test('a cart that opens with its button out of sight shows the bar, until it is scrolled', async ({
  page,
}) => {
  // Low enough that the cart's own button lies below the visible part, which is the case where the
  // bar is needed.
  await page.setViewportSize({ width: 360, height: 640 });
  await fillCart(page, ownShop('pomarim'));
  const bar = page.getByRole('button', { name: /^Continuar R\$/ });
  await expect(page.getByRole('button', { name: 'Avançar' })).toBeEnabled();
  // A ratio of 1 asks for the whole bar, not just an edge of it.
  await expect(bar).toBeInViewport({ ratio: 1 });
  await page.getByTestId('cart').evaluate((list) => void (list.scrollTop = 10));
  await expect(bar).toBeHidden();
});

// Both ways back to the cart start from the same lost session: logging in at once, or leaving the
// login and returning to it from the cart.
for (const backsOut of [false, true]) {
  test(`after the session’s end one login leads back to the cart${backsOut ? ', also by the cart’s own button' : ''}`, async ({
    page,
  }) => {
    const account = ownShop('pomarim');
    const cart = page.getByTestId('cart');
    const saving = { account, operation: 'AddOrUpdateCartItem' };
    // Gives undefined while nothing has been saved yet, so polling goes on instead of failing.
    const lastSent = async () => (await control(page, 'requests', saving)).at(-1)?.variables.data.quantity;
    await fillCart(page, account);
    // The save of the fourth box must have arrived before the next one is held, or the hold could
    // catch that one instead.
    await expect.poll(lastSent).toBe(4);
    await control(page, 'next', { ...saving, hold: true });
    await cart.getByRole('button', { name: 'Aumentar a quantidade' }).click();
    await expect.poll(lastSent).toBe(5);
    // The order matters: the save of the fifth box has arrived and is held, the tokens expire
    // meanwhile, and only then is it released. With the refresh tokens expired too, the session
    // can't be renewed without a login.
    await control(page, 'expireTokens', { account, refreshTokens: true });
    await control(page, 'release', { account });
    await expect(page.getByTestId('loginInputUsernameForm')).toBeVisible();
    if (backsOut) {
      await page.getByRole('button', { name: 'Voltar' }).press('Enter'); // the message covers it
      await cart.getByTestId('redirectButtonLoginOrRegister').click();
    }
    // The only login after the session's end; the next press must already lead on to the schedule.
    await identify(page, 'maria@exemplo.com.br');
    await press(page, 'Avançar');
    await expect(page.getByRole('radio', { name: /10:00 ~ 12:00/ }).last()).toBeVisible();
  });
}

const typed = {
  number: '4111 1111 1111 1111',
  name: 'Maria Oliveira',
  expiry: '12/99',
  code: '731',
  document: '111.444.777-35',
  birthday: '23/05/1977',
};

test('a customer orders by keyboard alone, and no data of the card is kept', async ({ page }) => {
  const account = ownShop('pomarim');
  const written: string[] = [];
  // Both listeners are set before the first page loads, so that nothing written during the login
  // or the filling of the cart is missed.
  page.on('console', (message) => written.push(message.text()));
  page.on('request', (request) => written.push(request.url()));
  await fillCart(page, account);
  /** Types into the field that has the focus, which must have moved there by itself. */
  const type = async (name: string, text: string) => {
    await expect(page.getByLabel(name)).toBeFocused();
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  };

  /** Waits until a control can be used, because a key press has no effect before. */
  const enter = async (target: Locator) => {
    await expect(target).toBeEnabled();
    await expect(target).not.toHaveAttribute('aria-busy', 'true');
    await target.press('Enter');
  };

  await enter(page.getByRole('tab', { name: 'Entrega' }));
  await enter(page.getByRole('button', { name: 'Avançar' }));
  await page
    .getByRole('radio', { name: /10:00 ~ 12:00/ })
    .last()
    .press('Space');
  await expectAccessible(page, 'the schedule');
  await enter(page.getByRole('button', { name: 'Avançar' }));

  await enter(page.getByRole('button', { name: 'Cartão de crédito' }));
  // The test sets the focus for the first field itself. From there on `type` fails unless Enter
  // has moved it to the next one.
  await page.getByLabel('Informe o número do cartão').focus();
  await type('Informe o número do cartão', typed.number);
  await type('Informe o nome impresso no cartão', typed.name);
  await type('Informe a validade do cartão', typed.expiry);
  await type('Informe o CVV, o código de segurança', typed.code);
  await expectAccessible(page, 'a card');
  await page.getByLabel('Informe o CPF do titular').focus();
  await type('Informe o CPF do titular', typed.document);
  await type('Informe a data de nascimento do titular', typed.birthday);

  await expect(page.getByText('Online - Cartão de crédito')).toBeVisible();
  await expectAccessible(page, 'the summary');
  await enter(page.getByRole('button', { name: 'Finalizar compra' }));
  await expect(page.getByRole('heading', { name: 'Detalhes da compra' })).toBeVisible();
  await press(page, 'Voltar');
  await expect(page.getByRole('tab', { name: 'Loja', selected: true })).toBeVisible();
  await expect(page.getByRole('link', { name: /^Carrinho/ })).toBeHidden();

  // Shows that the card did reach the gateway, with the birthday turned from 23/05/1977 into
  // 1977-05-23. Otherwise the search below could succeed just because nothing was ever sent.
  const [{ variables }] = await control(page, 'requests', { account, operation: 'CreateCartOrder' });
  expect(variables.card).toMatchObject({ securityCode: typed.code, holderBirthDate: '1977-05-23' });
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, document.cookie]));
  // Joins console messages, requested addresses, storage and cookies. Bodies of requests stay out,
  // since the order has to carry the card.
  const seen = written.join() + kept;
  // Parts are searched in more than one notation: the number with and without spaces, the document
  // with and without dots, and the year, which is in both forms of the birthday.
  for (const secret of ['41111111', '4111 1111', '11144477735', '111.444', '1977', '"731"'])
    expect(seen).not.toContain(secret);
});

test('an order is found though its answer got lost, and can be paid if the browser has blocked the payment page', async ({
  page,
}) => {
  const account = ownShop('pomarim');
  // Must come before the first page is opened, because it only affects pages loaded later.
  // Browsers also return null for a window they block.
  await page.addInitScript(() => (window.open = () => null));
  await fillCart(page, account);
  await press(page, 'Avançar'); // with "pick up" chosen already
  await page
    .getByRole('radio', { name: /10:00 ~ 12:00/ })
    .last()
    .click();
  await press(page, 'Avançar');
  await press(page, 'PicPay');
  await control(page, 'next', { account, operation: 'CreateCartOrder', lose: true });
  await press(page, 'Finalizar compra');

  await expect(page.getByText('Falta pagar: toque em "Pagar com PicPay".')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Pagar com PicPay' })).toBeVisible();
  // A single request proves that the app looked for the order after the lost answer and didn't
  // place a second one.
  expect(await control(page, 'requests', { account, operation: 'CreateCartOrder' })).toHaveLength(1);
});
