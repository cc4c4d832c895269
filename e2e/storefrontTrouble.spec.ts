/*
 * Drives the storefront in a real browser through trouble: failing answers, lost scripts and
 * pictures, ended sessions, and steps back and forth in the history. Trouble comes from two sides.
 * `control` makes the gateway fail or change its data, while `page.route` holds, drops or rewrites
 * requests of this one page. Both have to be in place before the step that they are to disturb.
 * Tests that change a retailer's data do so on an account from `ownShop`.
 */
import { expect, test } from '@playwright/test';
import { control, gateway, identify, ownShop, shop } from './customer';

// an answer may still be on its way when a test ends
test.afterEach(({ page }) => page.unrouteAll({ behavior: 'ignoreErrors' }));

test('a shop that fails or is closed says so at once', async ({ page }) => {
  const crashes: Error[] = [];
  // Listening starts before the first page opens and covers both shops. Uncaught errors arrive as
  // `pageerror`, those that are only logged arrive as console messages with "exception" in them,
  // and the list must still be empty at the end.
  page.on('pageerror', (error) => crashes.push(error));
  page.on(
    'console',
    (message) => message.text().includes('exception') && crashes.push(Error(message.text())),
  );

  const failing = ownShop('pomarim');
  await control(page, 'next', { account: failing, operation: 'GetAllStores', times: 99, status: 500 });
  await page.goto(shop(failing, 'pomarim-palmeiras/busca?q=arroz'));
  await page.waitForLoadState('networkidle');
  await expect(page.getByRole('link', { name: 'Tentar novamente' })).toBeVisible();

  // The closed shop gets its own account, because the failing answers ordered above belong to
  // `failing`.
  const closed = ownShop('pomarim');
  // Only the web is closed here. The app stays active, so the notice has to follow from the web's
  // own setting.
  const ecommerce = { app: { active: true }, web: { active: false } };
  await control(page, 'change', { account: closed, configuration: { ecommerce } });
  await page.goto(shop(closed));
  await expect(page.getByRole('heading', { name: 'Sistema temporariamente indisponível' })).toBeInViewport();
  await expect(page.getByRole('button', { name: /\(19\) 3255-0140/ })).toBeInViewport();
  expect(crashes).toEqual([]);
});

test('a lost logo and missing parts of an address leave no gaps', async ({ page }) => {
  const account = ownShop('pomarim');
  const address = { street: 'Rua do Lago', city: { id: '1', name: 'Campinas' } };
  await control(page, 'change', { account, store: { logo: `${gateway}/lost.png`, address } });
  // The wait starts before the page opens, or the answer could pass unseen. It is not awaited
  // here: the route below holds each script until the logo has failed, so no script is there to
  // hear the picture's error event, and the page must find out about the loss afterwards.
  const lost = page.waitForResponse(/lost\.png$/);
  await page.route('**/*.js', async (route) => {
    await lost; // before the page's scripts run
    await route.continue();
  });
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(shop(account, 'pomarim-palmeiras'));
  // The address has a street and a city but no number or district. One place leaves the number
  // out, the other says "Sem Número". `exact` makes a stray comma or an "undefined" fail the test.
  await expect(page.getByText('Pomarim Palmeiras - Rua do Lago, Campinas', { exact: true })).toBeVisible();
  await expect(page.getByText('Rua do Lago, Sem Número, Campinas', { exact: true })).toBeVisible();
  await expect(page.locator('.logo').filter({ hasText: 'Imagem não encontrada' })).toHaveCount(2);
});

test('an address that leads nowhere has a page in the colours of its retailer', async ({ page }) => {
  // the store's home names only the first of these lists, and both have nothing of this brand
  for (const list of ['ofertas-da-semana', 'preco-do-clube'])
    expect((await page.goto(shop('azulao', `azulao-batel/${list}?brandIds=x`)))?.status()).toBe(200);
  // The filter is the same as for the two lists above, which answer 200 although they are empty.
  // The 404 therefore comes from the unknown name, not from the lack of products.
  const unknownList = 'azulao-batel/nada?brandIds=x';
  for (const path of [
    'nada',
    'nada/categorias',
    unknownList,
    'azulao-batel/conta/nada',
    'azulao-batel/a/b/c',
  ]) {
    expect((await page.goto(shop('azulao', path)))?.status()).toBe(404);
    await expect(page).toHaveTitle('Não encontramos esta página - Azulão');
    await expect(page.locator('.logo').first()).toBeVisible();
  }
  // The last path of the loop, `azulao-batel/a/b/c`, is still open, so the link leads to the home
  // of that store. Going back must bring the title of the missing page back, too.
  await page.getByRole('link', { name: 'Ir para o início' }).click();
  await expect(page).toHaveTitle('Azulão Batel');
  await page.goBack();
  await expect(page).toHaveTitle('Não encontramos esta página - Azulão');
});

test('an answer that no page can be drawn with leaves the customer a way to try again', async ({ page }) => {
  // The answer arrives with status 200 and is valid JSON, but `name` is a number and the other
  // data are absent. This tests the drawing of a page, not a failed request. The header lets a
  // page of another origin read the answer; without it the browser would report a network error
  // instead.
  const refuse = {
    headers: { 'access-control-allow-origin': '*' },
    json: { data: { me: { id: '1', name: 7 } } },
  };
  for (const path of ['', '/busca?q=arroz', '/produto/picanha-10071', '/conta/pedidos']) {
    // The cookie is set in each round, so that each path starts with a token, whatever the round
    // before did to it.
    await page.context().addCookies([{ name: 'token', value: 'any', url: shop('pomarim') }]);
    await page.route(`${gateway}/**`, (route) => route.fulfill(refuse));
    await page.goto(shop('pomarim', `pomarim-palmeiras${path}`));
    const retry = page.getByRole('link', { name: 'Tentar novamente' });
    await expect(retry).toBeVisible();
    // The real gateway has to be back before the retry. `unroute` finds the handler by its
    // pattern, so this must be the same as in `route`.
    await page.unroute(`${gateway}/**`);
    await retry.click();
    await expect(page.locator('.logo').first()).toBeVisible();
  }
});

test('lost scripts are asked for again, and the customer learns of those that stay away', async ({
  page,
}) => {
  const asked = new Set<string>();
  let losesAll = false;
  // Drops the first request for each address and lets the next one pass. While `losesAll` is true,
  // it drops them all. Addresses stay in `asked` over a reload: a script lost in the first visit
  // would load at once in a later one, which is why the second half needs the switch.
  await page.route('**/*.js', (route) => {
    const isFirst = !asked.has(route.request().url());
    asked.add(route.request().url());
    return isFirst || losesAll ? route.abort() : route.continue();
  });
  const press = () => page.getByRole('button', { name: 'Aumentar a quantidade' }).first().click();
  // `commit` returns as soon as the answer begins, so the button can be pressed while its scripts
  // are still missing. The tap must be kept and answered once they have come.
  await page.goto(shop('pomarim', 'pomarim-palmeiras'), { waitUntil: 'commit' });
  await press();
  await expect(page.getByText('Entre para continuar')).toBeVisible();

  losesAll = true;
  await page.reload({ waitUntil: 'commit' });
  await press();
  const notice = page.getByRole('alert').filter({ hasText: 'Confira sua conexão' });
  await expect(notice).toBeVisible();
  // Scripts must pass again before the link is followed, or the next page would lose them as well.
  losesAll = false;
  await notice.getByRole('link', { name: 'Tentar novamente' }).click();
  await press();
  await expect(page.getByText('Entre para continuar')).toBeVisible();
  await expect(notice).toBeHidden();
});

// Scripts can only be switched off for a whole context, so this test opens its own instead of
// taking the `page` fixture. All eight rows and their links must then be in the HTML that the
// server sends.
test('without scripts, the home lists all its rows and links to each', async ({ browser }) => {
  const page = await (await browser.newContext({ javaScriptEnabled: false })).newPage();
  await page.goto(shop('pomarim', 'pomarim-palmeiras'));
  await expect(page.getByRole('heading', { name: 'Toda a loja' })).toBeVisible();
  await expect(page.locator('a[href^="/pomarim-palmeiras/"]', { hasText: 'Ver mais' })).toHaveCount(8);
});

test('the customer is asked before an unfinished sign-up is lost, and a failing map is not blamed on the form', async ({
  page,
}) => {
  const account = ownShop('pomarim');
  const type = (label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text);
  await page.goto(shop(account, 'pomarim-palmeiras/conta/login'));
  await type('Informe seu usuário', '168.995.350-09');
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('Nome completo', { exact: true })).toBeVisible();
  await page.goto(shop(account)); // by its address
  await expect(page.locator('[data-asleep]')).toHaveCount(0);
  await page.goBack();
  await type('Nome completo', 'Rita Prado');

  const asked: string[] = [];
  // Each dialog is dismissed, which means that the customer stays. `asked` keeps their types in
  // order: the page's own `confirm` for a step back, then the browser's `beforeunload` for a
  // reload.
  page.on('dialog', (dialog) => {
    asked.push(dialog.type());
    return dialog.dismiss();
  });
  // `page.goBack()` and `page.reload()` would wait for a navigation that the dismissed dialog
  // prevents, so the page itself is told to go.
  await page.evaluate(() => history.back());
  await expect.poll(() => asked).toEqual(['confirm']);
  await page.evaluate(() => location.reload());
  await expect.poll(() => asked).toEqual(['confirm', 'beforeunload']);
  await expect(page).toHaveURL(/cadastro/);
  await expect(page.getByLabel('Nome completo', { exact: true })).toHaveValue('Rita Prado');

  await type('E-mail', 'rita@exemplo.com.br');
  await type('Data de nascimento', '12/04/1990');
  await type('Celular (WhatsApp)', '(19) 99155-0188');
  await page.getByRole('button', { name: 'Avançar' }).click();
  // Follows the number through changes of the postal code. 248, typed while the code is still
  // incomplete (13101-20), survives its completion to 13101-200. Going from the full code
  // 13101-999 to 13101-210 empties the number, as it belonged to another address. 57, typed before
  // the new street arrives, must not be wiped by that arrival.
  await type('Informe o CEP', '13101-20');
  await type('Informe o número', '248');
  await type('Informe o CEP', '13101-200');
  await expect(page.getByLabel('Informe a rua ou avenida')).toHaveValue('Rua das Acácias');
  await expect(page.getByLabel('Informe o número')).toHaveValue('248');
  await type('Informe o CEP', '13101-999');
  await expect(page.getByText('CEP não encontrado.')).toBeVisible();
  await type('Informe o número', '248');
  await type('Informe o CEP', '13101-210');
  await expect(page.getByLabel('Informe o número')).toHaveValue('');
  await type('Informe o número', '57'); // even before the street is there
  await expect(page.getByLabel('Informe a rua ou avenida')).toHaveValue('Rua dos Jatobás');
  await expect(page.getByLabel('Informe o número')).toHaveValue('57');
  // The form is valid by now and only the map service fails. The customer must see the general
  // message, not a complaint about a field.
  await control(page, 'next', { operation: '/maps/api/geocode', status: 500 });
  await page.getByRole('button', { name: 'Avançar' }).click();
  await expect(page.getByText(/^Um erro inesperado aconteceu/)).toBeVisible();
});

test('a placeholder stands for a product’s picture until it has loaded, and an icon if it is lost', async ({
  page,
}) => {
  // The promise runs its function at once, so `lose` is the real resolver before any picture is
  // asked for. Once called, it stays resolved: the pictures of the later reload are dropped
  // without a wait.
  let lose = () => {};
  const lost = new Promise<void>((resolve) => (lose = resolve));
  await page.route('**/pictures/**', async (route) => {
    await lost;
    await route.abort();
  });
  // The pictures are held back, and the page's `load` event waits for them. Without `commit`,
  // `goto` would wait for an event that can only come after `lose()`.
  await page.goto(shop('pomarim', 'pomarim-palmeiras/produto/picanha-10071'), { waitUntil: 'commit' });
  const picture = page.getByTestId('picture').first().locator('img');
  await expect(picture).toHaveCSS('background-image', /svg/);
  lose();
  await expect(picture).toHaveCount(0);
  await page.reload(); // loses the picture before any script runs
  await expect(picture).toHaveCount(0);
});

test('sorting a list adds no price range to its address, and leaves no product behind that came twice', async ({
  page,
}) => {
  await page.route(`${gateway}/graphql`, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    const found = json.data?.ecommerceProducts;
    // Sends the first product twice, but only in answers to requests that sort by the lowest
    // price. The other answers pass unchanged, which makes the two sort orders comparable.
    if (route.request().postData()!.includes('LOWER_PRICE')) found.products.push(found.products[0]);
    await route.fulfill({ response, json });
  });
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(shop('pomarim', 'pomarim-palmeiras/busca?q=leite'));
  const cards = page.locator('.grid > *');
  // `count()` reads once and doesn't retry, so the list must already be in the page when `goto`
  // returns. If it finds 20 cards, the lowest price must show 21 and the highest 20 again; a twin
  // left behind would make it 21.
  const count = await cards.count();
  const sort = async (order: string) => {
    await page.getByText(order).click();
    await page.getByRole('button', { name: 'Aplicar' }).click();
  };
  await sort('Menor preço');
  // The `$` lets nothing follow the sort order, so a price range added to the address would fail
  // here.
  await expect(page).toHaveURL(/q=leite&sortBy=LOWER_PRICE$/);
  await expect(cards).toHaveCount(count + 1);
  await sort('Maior preço');
  await expect(page).toHaveURL(/HIGHER_PRICE$/);
  await expect(cards).toHaveCount(count);
});

test('a customer whose session has ended is told, and leaves nothing to the next one who signs up', async ({
  page,
}) => {
  const account = ownShop('pomarim');
  const cookies = async () => (await page.context().cookies()).map(({ name }) => name);
  await page.goto(shop(account, 'pomarim-palmeiras/conta/login'));
  await identify(page, 'maria@exemplo.com.br');
  await expect(page.getByText('Rua das Acácias, 248')).toBeVisible();
  await expect.poll(cookies).toContain('favorite_address');

  // The refresh tokens end as well. Otherwise the session could be renewed silently and the
  // customer would not be told.
  await control(page, 'expireTokens', { account, refreshTokens: true });
  await page.getByRole('button', { name: 'Aumentar a quantidade' }).first().click();
  await expect(page.getByText('Sua sessão terminou. Entre novamente para continuar.')).toBeVisible();
  // Compares the whole list: the tokens and the address must be gone, and only the chosen store
  // may stay.
  await expect.poll(cookies).toEqual(['favorite_store']);

  await page.getByRole('button', { name: 'Aumentar a quantidade' }).first().click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await page.getByLabel('Informe seu usuário', { exact: true }).fill('168.995.350-09');
  await page.keyboard.press('Enter');
  const name = page.getByLabel('Nome completo', { exact: true });
  // Waits until the field can be edited, because an empty value proves nothing while the form may
  // still be filled in.
  await expect(name).toBeEditable();
  await expect(name).toHaveValue('');
});

test('whoever has saved or paid something goes on in the shop, and “back” never opens a paid code again', async ({
  page,
}) => {
  const home = shop(ownShop('pomarim'), 'pomarim-palmeiras');
  await page.goto(`${home}/conta/alterar-senha`); // no page of the shop lies before it
  await identify(page, 'maria@exemplo.com.br');
  const type = (label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text);
  await expect(page.getByRole('button', { name: 'Redefinir senha' })).toBeVisible();
  await page.reload();
  await type('Senha atual', 'feira123');
  await type('Nova senha', 'feira456');
  await type('Confirme a senha', 'feira456');
  await page.getByRole('button', { name: 'Redefinir senha' }).click();
  // There is no page of the shop to return to, so saving has to lead to the home. The string is
  // compared with the whole address.
  await expect(page).toHaveURL(home);
  await expect(page.getByText('Senha alterada com sucesso.')).toBeVisible();

  await page.goto(`${home}/checkout/pix?id=48172`);
  await page.getByRole('button', { name: 'Ver detalhes da compra' }).click();
  await expect(page.getByRole('heading', { name: 'Detalhes da compra' })).toBeVisible();
  // The paid code was the page before these details. Back must skip it and reach the home.
  await page.goBack();
  await expect(page).toHaveURL(home);

  await page.getByRole('link', { name: 'Categorias' }).first().click();
  await expect(page).toHaveURL(/categorias/);
  // Next.js fetches a page's data under the id of its build, and loads the whole page when it gets
  // a 404. "Cancelar" must still find its way to the categories after such a load, although the
  // scripts started anew.
  await page.route('**/_next/data/**', (route) => route.fulfill({ status: 404 })); // the shop has a new version
  await page.getByRole('button', { name: 'Olá, Maria' }).click();
  await page.getByRole('menuitem', { name: 'Meus dados' }).click();
  await type('Nome completo', 'Maria Lima');
  await page.unrouteAll();
  await page.getByRole('button', { name: 'Cancelar' }).click();
  await expect(page).toHaveURL(/categorias/);
});

test('the terms stay open while the login leads to the next page', async ({ page }) => {
  const home = shop(ownShop('pomarim'), 'pomarim-palmeiras');
  await page.goto(`${home}/conta/login`);
  let goOn = () => {};
  const seen = new Promise<void>((resolve) => (goOn = resolve));
  // Holds the data of the next page until the button of the terms has been seen, or the home could
  // come first.
  await page.route('**/_next/data/**', async (route) => {
    await seen;
    await route.continue();
  });
  await identify(page, 'joao@exemplo.com.br');
  // A handle stays bound to this one element. A locator would search again and also find the
  // button of terms that were closed and opened anew, which is what the last line has to rule out.
  const button = await page.getByTestId('termsReadAndAgree').elementHandle();
  goOn();
  await expect(page.getByText('Ofertas da semana')).toBeVisible();
  expect(await button!.isVisible()).toBe(true);
});

test('going back closes what is open over the page, and then leaves it', async ({ page }) => {
  const list = page.getByRole('heading', { name: 'Ofertas da semana', level: 1 });
  const home = page.getByRole('heading', { name: 'Direto da horta' });
  await page.goto(shop('pomarim', 'pomarim-palmeiras'));
  await page.getByRole('link', { name: 'Ver mais' }).first().click();
  await expect(list).toBeVisible();
  await page.goto(shop('pomarim', 'pomarim-palmeiras/categorias')); // by its address
  // Each step back waits until nothing is marked `data-asleep`. The categories were opened by
  // their address, so the way back crosses a full page load.
  await expect(page.locator('[data-asleep]')).toHaveCount(0);
  await page.goBack();
  await expect(page.locator('[data-asleep]')).toHaveCount(0);
  await page.goBack();
  await expect(home).toBeVisible();
  await page.goForward();
  await expect(list).toBeVisible();

  await page.getByRole('button', { name: 'Aumentar a quantidade' }).first().click();
  await expect(page.getByText('Entre para continuar')).toBeVisible();
  // The open notice takes one step back for itself: the first closes it and keeps the list, the
  // second leaves for the home.
  await page.goBack();
  await expect(page.getByText('Entre para continuar')).toBeHidden();
  await expect(list).toBeVisible();
  await page.goBack();
  await expect(home).toBeVisible();
});

test('a tap that could not be saved before a reload is saved after it', async ({ page }) => {
  const account = ownShop('pomarim');
  await page.goto(shop(account, 'pomarim-palmeiras/conta/login'));
  await identify(page, 'maria@exemplo.com.br');
  await expect(page.getByText('Rua das Acácias, 248')).toBeVisible();
  await control(page, 'next', { account, operation: 'AddOrUpdateCartItem', status: 500 });
  const failed = page.waitForResponse((response) => response.status() === 500);
  await page.getByRole('button', { name: 'Aumentar a quantidade' }).first().click();
  // The reload must come after the failed answer. Earlier, it could cut the request off, which
  // would be another case.
  await failed;
  await page.reload();
  // The comma after the 1 rules out 10 or 12: the tap must be saved exactly once.
  await expect(page.getByRole('link', { name: /^Carrinho: 1,/ })).toBeVisible();
});
