/*
 * Checks that a customer ends up at the right order, and that it is placed only once, when its
 * answer is cut, late or refused, or when a reload or the end of the session comes between. The
 * tests use control to settle what the gateway does with the next request of a kind, press
 * "Finalizar compra", and compare the page with newOrders, which asks the gateway directly. Four
 * tests run in both the app and the storefront, the others in the storefront alone. A plan must be
 * made before its request leaves, and a request on hold goes on only after "release".
 */
import { expect, test, type Page, type Request } from '@playwright/test';
import { control, enter, gateway, identify, logIn, ownShop, press, reachShop } from './customer';

/**
 * The default applies only if the variable isn't set at all; an empty one stays empty.
 */
const { STOREFRONT_PORT = '8182' } = process.env;

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/** Goes from the cart to the last step of the checkout, to pick up the order. */
async function reachSummary(page: Page, payment: string) {
  await press(page, 'Avançar');
  await page
    .getByRole('radio', { name: /10:00 ~ 12:00/ })
    .last()
    .click();
  await press(page, 'Avançar');
  await enter(page, [payment]);
  // The summary has to be there before a test plans a failure or places the order.
  await expect(page.getByText(`Online - ${payment}`)).toBeVisible();
}

/** Logs Maria in on another device, and returns a function that sends its requests. */
async function onOtherDevice(page: Page, account: string) {
  // This object is read anew at every call of ask. The login therefore goes out without a token,
  // and all later queries carry the one that is added to the same object below.
  const headers: Record<string, string> = { accountid: account };
  // Hands back only the data of the answer, so an error that the gateway reports beside it shows
  // up merely as missing data.
  const ask = async (query: string) =>
    (await (await page.request.post(`${gateway}/graphql`, { headers, data: { query } })).json()).data;
  const login = 'login(username: "maria@exemplo.com.br", password: "feira123") { accessToken }';
  headers.authorization = `Bearer ${(await ask(`mutation { ${login} }`)).login.accessToken}`;
  return ask;
}

/** How to reach Maria's cart in the app and in the storefront. */
const shops = {
  async app(page: Page, account: string) {
    await reachShop(page, account, /Pomarim Palmeiras/);
    await logIn(page, 'maria@exemplo.com.br');
    await page.getByRole('link', { name: /^Carrinho/ }).click();
  },
  async storefront(page: Page, account: string) {
    await page.setViewportSize({ width: 1280, height: 900 });
    // Browsers lead names under localhost to this machine, which gives each account a host of its
    // own.
    await page.goto(`http://${account}.localhost:${STOREFRONT_PORT}/pomarim-palmeiras/conta/login`);
    await identify(page, 'maria@exemplo.com.br');
    // The 9 is the quantity that was put into the cart beforehand, so the link matches only once
    // the cart has been loaded.
    await page.getByRole('link', { name: /^Carrinho: 9/ }).click();
  },
};

/** The numbers of the orders that Maria has placed during this test. */
async function newOrders(page: Page, account: string) {
  const ask = await onOtherDevice(page, account);
  const { orders } = await ask('{ orders(page: 1, pageSize: 9) { results { id createdDate } } }');
  // An order counts as new for two minutes: one made 90 seconds ago is kept, one made 3 minutes
  // ago is not. The clocks of the gateway and of the test must roughly agree, and a test must not
  // take longer between its order and this question.
  const isNew = ({ createdDate }: { createdDate: string }) => Date.now() - Date.parse(createdDate) < 120_000;
  return orders.results.filter(isNew).map(({ id }: { id: string }) => id);
}

/**
 * Stands on the page while the outcome is open. Two tests wait for it before they release the
 * gateway, which makes sure that they pass through this state.
 */
const unknown = /^Ainda não sabemos se a sua compra foi finalizada/;

for (const [shop, openCart] of Object.entries(shops)) {
  test.describe(`in the ${shop}`, () => {
    let account: string;
    // Reads the account when it is called, so it gets the one that beforeEach has set for the
    // running test.
    const plan = (page: Page, what: object) =>
      control(page, 'next', { account, operation: 'CreateCartOrder', ...what });

    // Fills the cart through the gateway before the page is opened, so that the page loads with
    // the goods already in it.
    test.beforeEach(async ({ page }) => {
      account = ownShop('pomarim');
      const ask = await onOtherDevice(page, account);
      const line = '{ productId: "10001", storeId: "101", quantity: 9 }';
      await ask(`mutation { addOrUpdateCartItem(data: ${line}) { cartItem { id } } }`);
      await openCart(page, account);
    });

    test('the order is found when the connection was cut and the repeated request is refused', async ({
      page,
    }) => {
      await reachSummary(page, 'Pix');
      // Planned at the last moment, so that the plan meets the order and nothing before it.
      await plan(page, { cut: true });
      await press(page, 'Finalizar compra');
      await expect(page.getByRole('heading', { name: 'Pagamento com Pix' })).toBeVisible();
      // A repeated request that had placed a second order would make this 2.
      expect(await newOrders(page, account)).toHaveLength(1);
    });

    test('the order is found when it is made only after a proxy has given up', async ({ page }) => {
      await reachSummary(page, 'Pix');
      // The page gets its 504 while the order isn't made until the release. Up to then there is no
      // order to be found, so the page can only say that it doesn't know.
      await plan(page, { status: 504, workAfter: 'release' });
      await press(page, 'Finalizar compra');
      await expect(page.getByText(unknown)).toBeVisible({ timeout: 20_000 });
      await control(page, 'release', { account });
      await expect(page.getByRole('heading', { name: 'Pagamento com Pix' })).toBeVisible({ timeout: 20_000 });
      expect(await newOrders(page, account)).toHaveLength(1);
    });

    test('when no order was made, no older one is mistaken for it', async ({ page }) => {
      await reachSummary(page, 'Pix');
      await plan(page, { status: 500 });
      await press(page, 'Finalizar compra');
      await expect(page.getByText(/^Não foi possível finalizar a compra/)).toBeVisible();
      const ask = await onOtherDevice(page, account);
      // Gives the second attempt another reason to fail. The page must then name the empty cart,
      // and no longer show the message of the first attempt.
      await ask('mutation { emptyCart(storeId: "7001") { message } }');
      await press(page, 'Finalizar compra');
      await expect(page.getByText('Seu carrinho está vazio')).toBeVisible();
      // Looks once without waiting, which is enough because the line above has waited for the new
      // message.
      expect(await page.getByText(/^Não foi possível finalizar a compra/).count()).toBe(0);
      expect(await newOrders(page, account)).toEqual([]);
    });

    test('after a reload during the order, the customer is led to it', async ({ page }) => {
      await reachSummary(page, 'Pix');
      await plan(page, { hold: true });
      await press(page, 'Finalizar compra');
      const sent = () => control(page, 'requests', { account, operation: 'CreateCartOrder' });
      // A reload before the request has arrived could cancel it, and there would be no order to be
      // led to.
      await expect.poll(sent).toHaveLength(1);
      await page.reload();
      await expect(page.getByText(unknown)).toBeVisible({ timeout: 20_000 });
      // Released only after the reloaded page has shown that it remembers the attempt.
      await control(page, 'release', { account });
      await expect(page.getByRole('heading', { name: 'Pagamento com Pix' })).toBeVisible({ timeout: 20_000 });
      expect(await newOrders(page, account)).toHaveLength(1);
    });
  });
}

/** Goes to the last step of a checkout in the storefront, and returns the account. */
async function reachStorefrontSummary(page: Page) {
  const account = ownShop('pomarim');
  const ask = await onOtherDevice(page, account);
  const line = '{ productId: "10001", storeId: "101", quantity: 9 }';
  await ask(`mutation { addOrUpdateCartItem(data: ${line}) { cartItem { id } } }`);
  await shops.storefront(page, account);
  await reachSummary(page, 'Pix');
  return account;
}

test('in the storefront, a customer who comes back while the order is being made is led to it, also by a reload', async ({
  page,
}) => {
  const account = await reachStorefrontSummary(page);
  await control(page, 'next', { account, operation: 'CreateCartOrder', hold: true });
  // Told by the body, as all queries go to the same address. Requests without a body give
  // undefined here, which counts as false.
  const isOrder = (request: Request) => Boolean(request.postData()?.includes('createCartOrder'));
  // Listening starts before the press, or the request could pass unnoticed. The wait for the
  // answer is set up before the release for the same reason.
  const sent = page.waitForRequest(isOrder);
  await press(page, 'Finalizar compra');
  await sent;
  await page.goBack();
  await page.goForward();
  await expect(page.getByRole('button', { name: 'Finalizar compra' })).toHaveAttribute('aria-busy', 'true');

  // A handler that does nothing leaves these requests pending, so the customer stays in the
  // checkout even when the order has been answered.
  await page.route('**/_next/data/**', () => {}); // the order's page doesn't come
  const answered = page.waitForEvent('requestfinished', isOrder);
  await control(page, 'release', { account });
  // The block may be lifted only now. Earlier, the page could move on to the order by itself, and
  // the reload would prove nothing.
  await answered;
  await page.unrouteAll();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Pagamento com Pix' })).toBeVisible({ timeout: 20_000 });
  expect(await newOrders(page, account)).toHaveLength(1);
});

test('in the storefront, the page of an order that was paid by card opens at its top', async ({ page }) => {
  await reachStorefrontSummary(page);
  // A lower window leaves more to scroll, so a position that was kept from the checkout would show
  // at the end.
  await page.setViewportSize({ width: 1280, height: 720 });
  await page.goBack();
  await expect(page).toHaveURL(/etapa-pagamento$/);
  await page.reload(); // as for most customers, the code of the order's page isn't loaded yet
  await press(page, /^Mastercard/);
  await page.getByTestId('cardFormCvvInput').fill('123');
  await page.getByTestId('confirmSavedCard').click();
  await press(page, 'Finalizar compra');
  await expect(page.getByTestId('rebuy_buton')).toBeVisible();
  expect(await page.evaluate(() => window.scrollY)).toBe(0);
});

test('in the storefront, goods that were ordered in one window aren’t put into the cart again in the next', async ({
  page,
  context,
}) => {
  const account = await reachStorefrontSummary(page);
  // Shares cookies and storage with the first page, as two windows of one browser do. It must have
  // loaded the 9 goods before the order is placed, else it would have nothing outdated to put
  // back.
  const next = await context.newPage();
  await next.goto(`http://${account}.localhost:${STOREFRONT_PORT}/pomarim-palmeiras`);
  await expect(next.getByRole('link', { name: /^Carrinho: 9/ })).toBeVisible();
  await press(page, 'Finalizar compra');
  await expect(page.getByRole('heading', { name: 'Pagamento com Pix' })).toBeVisible();
  const code = (await page.getByTestId('copy').boundingBox())!;
  // The centre of the box must lie in the middle of the 1280 pixels: one that starts at 540 and is
  // 200 wide gives 540 + 100 = 640. With 0 digits, less than half a pixel of difference is
  // allowed.
  expect(code.x + code.width / 2).toBeCloseTo(1280 / 2, 0);
  await expect(next.getByRole('link', { name: /^Carrinho: 9/ })).toBeHidden();
});

test('in the storefront, a login leads to the order whose page the end of the session has hidden', async ({
  page,
}) => {
  const account = await reachStorefrontSummary(page);
  // Holds the query for the order's page and not the order itself, so the session can end exactly
  // between the two.
  await control(page, 'next', { account, operation: 'OrderDetails', hold: true });
  await press(page, 'Finalizar compra');
  await expect
    .poll(() => control(page, 'requests', { account, operation: 'OrderDetails' }))
    .not.toHaveLength(0);
  // The refresh tokens have to expire as well, otherwise the page could fetch a new token and the
  // session would go on.
  await control(page, 'expireTokens', { account, refreshTokens: true });
  await control(page, 'release', { account });
  await expect(page.getByText(/^Sua sessão terminou/)).toBeVisible();
  // the web server shows the login only to a browser without a token, which is deleted a moment later
  const names = async () => (await page.context().cookies()).map(({ name }) => name);
  await expect.poll(names).not.toContain('token');
  await page.goto(`http://${account}.localhost:${STOREFRONT_PORT}/pomarim-palmeiras/conta/login`);
  await identify(page, 'maria@exemplo.com.br');
  await expect(page.getByRole('heading', { name: 'Pagamento com Pix' })).toBeVisible({ timeout: 20_000 });
});
