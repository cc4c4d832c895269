/*
 * Drives the storefront in a browser, and in places by plain HTTP requests, through what guests
 * and customers do: reading without scripts, logging in, buying, changing stores, going back and
 * using several tabs. Tests that log in or change data take an account from ownShop, and the
 * others read the common shops. The account goes to shop for addresses and to control, which
 * prepares failures and changed data or returns the requests that were made. Locators are looked
 * up anew at each use, so one constant can serve before and after a reload.
 */
import { expect, test, type Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { control, identify, look, ownShop, shop } from './customer';

const { STOREFRONT_PORT = '8182' } = process.env;

const price = (page: Page) => page.getByTestId('price').first();
/**
 * A name given as a string matches any part of a label, whatever its case, so several buttons can
 * fit; the first in the document is pressed.
 */
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

// Each row holds a path, the beginning of the title, a text that must be visible and the beginning
// of a link's address. The link 'azulao-batel/produto/' thus accepts any product of that store.
for (const [path, title, text, link] of [
  ['', 'Azulão', 'Selecione uma de nossas lojas', 'azulao-batel'],
  ['azulao-batel', 'Azulão Batel', 'Ofertas da semana', 'azulao-batel/produto/'],
  ['azulao-batel/categorias', 'Departamentos - Azulão Batel', 'Hortifrúti', 'azulao-batel/hortifruti'],
  ['azulao-batel/busca?q=arroz', 'arroz - Azulão Batel', 'Arroz branco', 'azulao-batel/produto/'],
  ['azulao-batel/frutas', 'Frutas - Azulão Batel', 'Banana-prata', 'azulao-batel/verduras'],
  ['azulao-batel/produto/picanha-10071', 'Picanha Estância resfriada', 'R$ 74,90', 'azulao-batel/produto/'],
  ['azulao-batel/combo/cesta-1', 'Cesta do café da manhã', 'Produtos do combo', 'azulao-batel/produto/'],
] as const) {
  test(`/${path} can be read and followed before any script runs`, async ({ browser }) => {
    // Without JavaScript, only what the server has put into the HTML can satisfy the checks below.
    const page = await (await browser.newContext({ javaScriptEnabled: false })).newPage();
    await page.goto(shop('azulao', path));
    // The title goes into the expression unescaped, so a row whose title has characters such as
    // "(" or "?" would need them escaped.
    await expect(page).toHaveTitle(new RegExp(`^${title}`));
    await expect(page.locator('meta[name=description]')).toHaveAttribute('content', /\S/);
    await expect(page.getByText(text).first()).toBeVisible();
    await expect(page.locator(`a[href^="/${link}"]`).first()).toBeVisible();
  });
}

test('the pages are accessible', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  for (const path of ['', 'azulao-batel', 'azulao-batel/frutas', 'azulao-batel/produto/picanha-10071']) {
    await page.goto(shop('azulao', path));
    await expectAccessible(page, path);
    await expect(page.locator("[tabindex='0'] a"), 'links with two stops of the Tab key').toHaveCount(0);
  }
});

test('a guest chooses a store, presses "+", logs in, and finds the product in the cart', async ({ page }) => {
  const account = ownShop('pomarim');
  await page.goto(shop(account));
  await page.getByRole('link', { name: /Pomarim Estação/ }).click();
  await tap(page, 'Aumentar a quantidade');
  await tap(page, 'Confirmar');
  const operation = 'CheckConsumerHasLoginAndPassword';
  // Only the next request of this operation fails. The first Enter therefore shows the error, and
  // the second, with nothing typed again, gets through to the password.
  await control(page, 'next', { account, operation, error: { message: 'Fora do ar' } });
  await page.getByTestId('loginInputUsernameForm').fill('maria@exemplo.com.br');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/^Um erro inesperado aconteceu/)).toBeVisible();
  await page.keyboard.press('Enter'); // the field still has the focus
  await page.getByTestId('loginInputPasswordForm').fill('feira123');
  // Counts at once instead of waiting for the text to go: the message must already have
  // disappeared when the password can be typed.
  expect(await page.getByText(/^Um erro inesperado aconteceu/).count()).toBe(0);
  await page.keyboard.press('Enter');

  const cart = page.getByRole('link', { name: /^Carrinho: 1, R\$/ });
  await expect(cart).toBeVisible();
  // After a reload nothing is left in the page's memory, so the product must have been saved with
  // the cart.
  await page.reload();
  await cart.click();
  await expect(page.getByRole('heading', { name: 'Carrinho' })).toBeVisible();
  await expect(page.getByText('Morango bandeja 250 g')).toBeVisible();
});

test('a new customer signs up in a dialog over the product, and loses nothing by closing it', async ({
  page,
}) => {
  await page.goto(shop(ownShop('pomarim'), 'pomarim-palmeiras/produto/picanha-10071'));
  const dialog = page.getByRole('dialog');
  // The exact match is needed because 'Senha' would otherwise also find 'Confirme a senha'.
  const field = (label: string) => dialog.getByRole('textbox', { name: label, exact: true });
  const type = (label: string, text: string) => field(label).fill(text);
  // Runs twice, before and after the dialog is closed, and ends at the step that asks for the
  // name. It needs a page with the dialog closed.
  const begin = async () => {
    await tap(page, 'Adicionar');
    await tap(page, 'Confirmar');
    await type('Informe seu usuário', 'rita@exemplo.com.br');
    await page.keyboard.press('Enter');
    await type('CPF/CNPJ', '168.995.350-09');
    await page.keyboard.press('Enter');
  };
  await begin();
  await type('Nome completo', 'Rita Prado');
  await expectAccessible(page, 'the sign-up');
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();

  await begin();
  // The name was typed before Escape closed the dialog and is not typed again, so it can only have
  // been kept.
  await expect(field('Nome completo')).toHaveValue('Rita Prado');
  await type('Data de nascimento', '12/04/1990');
  await type('Celular (WhatsApp)', '(19) 99155-0188');
  await dialog.getByRole('button', { name: 'Avançar' }).click();
  await type('Informe o CEP', '13101-210');
  // Waits until the postal code has filled in the street, before the number is added to it.
  await expect(field('Informe a rua ou avenida')).toHaveValue('Rua dos Jatobás');
  await type('Informe o número', '57');
  await dialog.getByRole('button', { name: 'Avançar' }).click();
  await look(page);
  await dialog.getByRole('button', { name: 'Confirmar localização' }).click();
  // Looks for the global object that the maps library creates. evaluate does not retry, so the
  // library must be there by the time the location has been confirmed.
  expect(await page.evaluate(() => 'google' in window), 'the point comes from the library for maps').toBe(
    true,
  );
  await type('Senha', 'feira123');
  await type('Confirme a senha', 'feira123');
  await dialog.getByRole('checkbox').click();
  await expectAccessible(page, 'the password and the terms');
  await dialog.getByRole('button', { name: 'Criar conta' }).click();

  await expect(page.getByText('Seja bem-vindo, Rita Prado')).toBeVisible();
  // The product was pressed before the account existed. One piece at R$ 74,90 shows that it
  // reached the new customer's cart, and only once although begin pressed it twice.
  await expect(page.getByRole('link', { name: 'Carrinho: 1, R$ 74,90' })).toBeVisible();
  await expect(page.getByText('Rua dos Jatobás, 57')).toBeVisible();
});

/**
 * Logs in by way of "forgotten password": user name, code by e-mail, new password. It expects the
 * form for the user name to be open, on a page of its own or in a dialog, and leaves it to the
 * caller to check where the customer arrives.
 */
async function logInWithNewPassword(page: Page) {
  await page.getByTestId('loginInputUsernameForm').fill('maria@exemplo.com.br');
  await page.keyboard.press('Enter');
  await page.getByRole('link', { name: 'Esqueci minha senha' }).click();
  await tap(page, 'Receber por e-mail');
  await page
    .getByLabel(/código/)
    .first()
    .fill('123456');
  // 'Informe a nova senha' is also the beginning of the next field's label, so only an exact match
  // finds this one alone.
  await page.getByLabel('Informe a nova senha', { exact: true }).fill('feira456');
  await page.getByLabel('Informe a nova senha novamente').fill('feira456');
  await page.keyboard.press('Enter');
}

test("a guest who opens a customer's page logs in first, even with a forgotten password", async ({
  page,
}) => {
  // The address asks for the orders, not for the login. The heading checked at the end shows that
  // the customer is taken on to the page first asked for.
  await page.goto(shop(ownShop('pomarim'), 'pomarim-lago/conta/pedidos'));
  await logInWithNewPassword(page);
  await expect(page.getByRole('heading', { name: 'Compras' })).toBeVisible();
});

test('what a guest has chosen is in the cart, even if the login took a new password', async ({ page }) => {
  const product = 'pomarim-palmeiras/produto/queijo-minas-frescal-serra-clara-10092';
  await page.goto(shop(ownShop('pomarim'), product));
  // Chosen before the login: both the total of R$ 16,45 and the radio button at the end depend on
  // this choice having outlived the change of password.
  await page.getByRole('radio', { name: 'Metade' }).click();
  await tap(page, 'Adicionar');
  await tap(page, 'Confirmar');
  await logInWithNewPassword(page);
  await expect(page.getByRole('link', { name: 'Carrinho: 1, R$ 16,45' })).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Metade' })).toBeChecked();
});

/**
 * Width and height of each window. The last must be the low one, because expectWayOn keeps that
 * size and then needs the bar, which stands in for a button that is out of sight.
 */
const windows = [
  [390, 844],
  [768, 1024],
  [1920, 1080],
  [1366, 650],
];

/** Expects the button to the next step in every window, or the bar that leads down to it. The window stays low. */
async function expectWayOn(page: Page) {
  const button = page.getByRole('button', { name: /^(Avançar|Finalizar compra)$/ });
  const bar = page.getByRole('button', { name: /^Continuar R\$/ });
  for (const [width, height] of windows) {
    await page.setViewportSize({ width, height });
    await page.evaluate(() => window.scrollTo(0, 0));
    // Either of the two is enough, and it must be visible in full (ratio 1). With both in the
    // document, last() takes the later one, as the check accepts only a single element.
    await expect(button.or(bar).last()).toBeInViewport({ ratio: 1 });
  }
  // At 1366 × 650 the button has to lie below the window here. The bar must bring it into view and
  // then disappear.
  await bar.press('Enter');
  await expect(button).toBeInViewport({ ratio: 1 });
  await expect(bar).toBeHidden();
  // Scrolling alone is not enough: the keyboard must go on from the new place too, so that one Tab
  // reaches the button.
  await page.keyboard.press('Tab');
  await expect(button).toBeFocused();
}

test('a reload loses nothing of a purchase but its card, and "back" never leads into a finished one', async ({
  page,
}) => {
  const account = ownShop('pomarim');
  // Makes the store ask for an address on the receipt. The part about the invoice address and the
  // comparison of the two requests at the end depend on it.
  await control(page, 'change', { account, store: { requireAddressOnReceipt: true } });
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(shop(account, 'pomarim-palmeiras/conta/login'));
  await identify(page, 'maria@exemplo.com.br');
  await page.waitForURL(/pomarim-palmeiras$/);
  await page.getByRole('searchbox').first().fill('ovos');
  await page.keyboard.press('Enter');
  const eggs = page
    .getByTestId(/^productItem/)
    .filter({ hasText: 'Ovos caipiras' })
    .first();
  // Four boxes at R$ 14,90 give the R$ 59,60 that the link to the cart must show.
  for (let box = 0; box < 4; box++) await eggs.getByRole('button', { name: 'Aumentar a quantidade' }).click();
  await page.getByRole('link', { name: 'Carrinho: 4, R$ 59,60' }).click();

  // Several slots can have these hours. Taking the last one each time finds the same slot before
  // and after the reload, as long as the list stays the same.
  const slot = page.getByRole('radio', { name: /10:00 ~ 12:00/ }).last();
  const advance = page.getByRole('button', { name: 'Avançar' });
  await expect(advance).toBeEnabled();
  await expectWayOn(page);
  await page.reload();
  await advance.click();
  await slot.click();
  await expectWayOn(page);
  await page.reload();
  // The slot was chosen before the reload and is not pressed again.
  await expect(slot).toBeChecked();
  await advance.click();
  await look(page);
  await tap(page, /^Mastercard/);
  await page.getByTestId('cardFormCvvInput').fill('123');
  await page.getByTestId('confirmSavedCard').click();
  await expect(page.getByText('Online - Cartão de crédito')).toBeVisible();
  await page.reload(); // cards are only kept in memory, so this one is lost
  // With the card gone, the first attempt must not place an order but ask for the card again; the
  // purchase then goes on with Pix.
  await tap(page, 'Finalizar compra');
  await expect(page.getByText(/^Informe o cartão de novo/)).toBeVisible();
  await tap(page, 'Pix');
  await expect(page.getByText('Online - Pix')).toBeVisible();
  await expectWayOn(page);

  // Finds the button by the end of its label. It keeps finding it after the change only because
  // the new address, Rua dos Jatobás, 57, lies in the same district.
  const invoiceAddress = page.getByRole('button', { name: /, Jardim das Palmeiras$/ });
  await invoiceAddress.click();
  await tap(page, 'Adicionar novo endereço');
  await page.getByLabel('Informe o CEP').fill('13101-210');
  await expect(page.getByLabel('Informe a rua ou avenida')).toHaveValue('Rua dos Jatobás');
  await page.getByLabel('Informe o número').fill('57');
  await tap(page, 'Salvar o endereço');
  await tap(page, 'Confirmar endereço');
  await expect(invoiceAddress).toHaveAccessibleName(/Rua dos Jatobás, 57/);
  await page.reload();
  // The same check as before the reload: the new address must be kept, not just shown.
  await expect(invoiceAddress).toHaveAccessibleName(/Rua dos Jatobás, 57/);
  await control(page, 'next', { account, operation: 'OrderDetails', hold: true }); // until the customer has gone back
  await tap(page, 'Finalizar compra');
  await expect(page.getByRole('heading', { name: 'Pagamento com Pix' })).toBeVisible();
  // control returns a list of the requests recorded for an operation; the first of each is
  // compared.
  const [order] = await control(page, 'requests', { account, operation: 'CreateCartOrder' });
  const [delivery] = await control(page, 'requests', { account, operation: 'SaveCartDeliverySchedule' });
  // The receipt needs an address that isn't empty and isn't the one for delivery. If the new
  // address had replaced that for delivery as well, both would be equal.
  expect(order.variables.receiptAddress).toEqual(expect.stringMatching(/./));
  expect(order.variables.receiptAddress).not.toBe(delivery.variables.addressId);
  // Going back from the payment must show an empty cart, not the steps of the purchase that has
  // just been finished.
  await page.goBack();
  await expect(page.getByText('Seu carrinho está vazio')).toBeVisible();
});

test('another store shows the same product at its own price, and the next visit begins there', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(shop('pomarim', 'pomarim-palmeiras/produto/picanha-10071'));
  await expect(price(page)).toContainText('R$ 74,90');
  // innerText gives the text as it is laid out, so a line break is found only if the note really
  // shows one; collapsed white space would come back as a blank.
  expect(await page.locator('.note').innerText()).toContain('\n');
  await tap(page, /Você está navegando pela loja/);
  await page
    .getByRole('dialog')
    .getByRole('link', { name: /Pomarim Estação/ })
    .click();
  await expect(price(page)).toContainText('R$ 77,09');

  // The address names no store, so the one chosen last must come from what the browser remembers.
  await page.goto(shop('pomarim'));
  await expect(page).toHaveURL(/pomarim-estacao$/);
});

test('a customer who would rather keep their cart goes back to its store, and is asked only once', async ({
  page,
}) => {
  // The full address of the store's home. As a string it must match the whole URL, so neither the
  // login nor a page below the home would pass.
  const home = shop(ownShop('pomarim'), 'pomarim-palmeiras');
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(`${home}/conta/login`);
  await identify(page, 'maria@exemplo.com.br');
  await expect(page).toHaveURL(home);
  // Puts a second page into the history, so that going back at the end has somewhere to lead other
  // than the home.
  await page.getByRole('link', { name: 'Ver mais' }).first().click();
  await expect(page).toHaveURL(/ofertas-da-semana/);
  await tap(page, 'Aumentar a quantidade');
  await expect(page.getByRole('link', { name: /^Carrinho: 1, R\$/ })).toBeVisible();
  const question = page.getByText('Seu carrinho mudou');
  // Chooses another store with a product in the cart, and ends when the question is visible. It
  // runs twice, as the question is first left by the browser's "back" and then by its own button.
  const chooseOtherStore = async () => {
    await tap(page, /Você está navegando pela loja/);
    await page
      .getByRole('dialog')
      .getByRole('link', { name: /Pomarim Estação/ })
      .click();
    await expect(question).toBeVisible();
  };
  await chooseOtherStore();
  await page.goBack();
  await expect(page).toHaveURL(/palmeiras/);
  await expect(question).toBeHidden();

  await chooseOtherStore();
  await tap(page, 'Cancelar');
  await expect(page).toHaveURL(/palmeiras/);
  // The history must lead from the offers straight to the home. Had the question stayed in it as
  // an entry, going back would show it a second time.
  await page.goBack();
  await expect(page).toHaveURL(home);
});

test('the filters of a list are in its address, and the list keeps its position', async ({ page }) => {
  await page.goto(shop('pomarim', 'pomarim-palmeiras/busca?q=arroz'));
  await tap(page, 'Filtros');
  await page.getByRole('button', { name: 'Boa Colheita', exact: true }).last().click();
  await page.getByRole('button', { name: 'Aplicar' }).last().click();
  await expect(page).toHaveURL(/brandIds=boa-colheita/);

  // at this width the filters are beside the products
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(shop('pomarim', 'pomarim-palmeiras/hortifruti'));
  await page.getByText('Maior preço').click();
  await tap(page, 'Aplicar');
  await expect(page).toHaveURL(/sortBy=HIGHER_PRICE/);
  const end = () => page.evaluate(() => window.scrollTo(0, document.body.scrollHeight));
  const carrots = page.getByRole('link', { name: 'Cenoura', exact: true });
  // The list gets longer when its end comes into view. Each attempt scrolls to the current end and
  // counts again, until the carrots have been loaded.
  await expect.poll(() => end().then(() => carrots.count())).toBe(1);
  await carrots.click();
  await expect(page.getByRole('heading', { name: 'Cenoura', exact: true })).toBeVisible();
  await page.goBack();
  // To show the carrots again without any scrolling by the test, the list must come back both with
  // its later products and at its old position.
  await expect(carrots).toBeInViewport();
  await page.getByRole('link', { name: 'Frutas', exact: true }).click();
  // The order chosen for one category must go along to the next one.
  await expect(page).toHaveURL(/frutas\?sortBy=HIGHER_PRICE/);
});

test('strips, orders and the page under the search field stay where the customer has moved them', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(shop(ownShop('pomarim'), 'pomarim-palmeiras/conta/login'));
  await identify(page, 'maria@exemplo.com.br');
  const strip = page.locator('.shelf .strip > div').first();
  const place = () => strip.evaluate((element) => element.scrollLeft);
  // 'instant' overrides smooth scrolling from the style sheet, so no animation is still running
  // when the position is compared.
  await strip.evaluate((element) => element.scrollTo({ left: 500, behavior: 'instant' }));
  await expect.poll(place).toBe(500);
  // Should be a link that is in sight at 500, because Playwright scrolls a hidden target into view
  // before clicking and would so change the position under test.
  await strip.getByRole('link').nth(3).click();
  await expect(page).toHaveURL(/produto/);
  await page.goBack();
  await expect.poll(place).toBe(500);

  const height = () => page.evaluate(() => window.scrollY);
  await page.evaluate(() => window.scrollTo({ top: 1000, behavior: 'instant' }));
  await page.getByRole('searchbox').first().pressSequentially('ovos');
  // Typing key by key opens the suggestions over the page, and the page below must not have moved
  // from 1000 by the time the last key is pressed.
  expect(await height()).toBe(1000);

  await tap(page, 'Olá, Maria');
  await page.getByRole('menuitem', { name: 'Compras' }).click();
  const order = page.getByRole('link', { name: /#46755/ });
  const end = () => page.evaluate(() => window.scrollTo(0, document.body.scrollHeight));
  // Older orders are loaded as the end of the page is reached, so this scrolls until #46755
  // exists. Going back from it must restore that longer list.
  await expect.poll(() => end().then(() => order.count())).toBe(1);
  await order.click();
  await expect(page.getByRole('heading', { name: 'Detalhes da compra' })).toBeVisible();
  await page.goBack();
  await expect(order).toBeInViewport();
});

test('the header finds a product by keyboard alone', async ({ page }) => {
  await page.goto(shop('pomarim', 'pomarim-palmeiras'));
  // The button stands in for the field while the search is closed. It is opened by a key, as no
  // step of this test uses the mouse.
  await page.getByRole('button', { name: 'Busque pelo produto', expanded: false }).press('Enter');
  const field = page.getByRole('searchbox');
  const suggestion = page.getByRole('search').getByRole('link', { name: /^Leite desnatado/ });
  await expect(field).toBeFocused();
  await page.keyboard.type('leite');
  await expect(suggestion).toBeVisible();
  // Escape closes the suggestions only: the text stays, and so does the focus, or the next keys
  // would not complete it to 'leite desnatado'.
  await page.keyboard.press('Escape');
  await expect(suggestion).toBeHidden();
  await expect(field).toHaveValue('leite');

  await page.keyboard.type(' desnatado');
  await expect(suggestion).toBeVisible();
  // One other stop lies between the field and the first suggestion, hence two presses.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(suggestion).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: /^Leite desnatado/ })).toBeVisible();
  await expect(suggestion).toBeHidden();
});

test('a screen reader hears the title of each page that opens, and reads on from its beginning', async ({
  page,
}) => {
  await page.goto(shop(ownShop('pomarim'), 'pomarim-palmeiras/conta/login'));
  await identify(page, 'maria@exemplo.com.br');
  const store = 'Pomarim Palmeiras';
  // The alert must hold exactly the title, and the focus must be on the main part, from where a
  // screen reader reads on.
  const isAnnounced = async (title: string) => {
    await expect(page.getByRole('alert')).toHaveText(title);
    await expect(page.getByRole('main')).toBeFocused();
  };
  await isAnnounced(store);
  const follow = (name: string | RegExp) => page.getByRole('link', { name }).first().click();
  const open = async (name: string) => {
    await tap(page, 'Olá, Maria');
    await page.getByRole('menuitem', { name }).click();
  };
  const titles = [store];
  // The order of the rows matters: each link is looked for on the page that the row before has
  // opened, for example 'Banana-prata' on 'Frutas'.
  for (const [go, title] of [
    [() => follow('Ver mais'), `Ofertas da semana - ${store}`],
    [() => follow('Categorias'), `Departamentos - ${store}`],
    [() => follow('Frutas'), `Frutas - ${store}`],
    [() => follow('Banana-prata'), `Banana-prata - ${store}`],
    [() => follow(/^Carrinho/), `Carrinho - ${store}`],
    [() => open('Compras'), `Compras - ${store}`],
    [() => follow(/48172/), `Detalhes da compra - ${store}`],
    [() => open('Meus endereços'), `Meus endereços - ${store}`],
  ] as const) {
    await go();
    await isAnnounced(title);
    titles.push(title);
  }
  // titles now holds nine pages. Reversed, it begins with the page that is open, which slice(1)
  // drops; the eight others are reached by going back one at a time, down to the store's home.
  for (const title of titles.reverse().slice(1)) {
    await page.goBack();
    await isAnnounced(title);
  }
});

test('with high contrast, the logo, the edges of buttons and what is chosen can be seen', async ({
  page,
}) => {
  await page.emulateMedia({ forcedColors: 'active' });
  await page.goto(shop('pomarim', 'pomarim-palmeiras/produto/picanha-10071'));
  // With forced colours the browser replaces backgrounds by those of the system, so the logo keeps
  // its green only if its style opts out of that.
  await expect(page.locator('.logo').first()).toHaveCSS('background-color', 'rgb(11, 107, 67)');
  await expect(page.getByRole('button', { name: 'Adicionar' }).first()).toHaveCSS('outline-style', 'solid');
  const ground = (name: string) =>
    page.getByRole('radio', { name }).evaluate((variant) => getComputedStyle(variant).backgroundColor);
  // One of the two variants is chosen and the other is not. Their backgrounds must differ even
  // when the system's colours are in force.
  expect(await ground('Peça')).not.toBe(await ground('Em bifes'));
});

test('a login or logout applies to all tabs of the browser', async ({ context }) => {
  const account = ownShop('pomarim');
  // Both tabs belong to one context and so share cookies and localStorage, as the tabs of one
  // browser do.
  const [one, other] = [await context.newPage(), await context.newPage()];
  await other.goto(shop(account, 'pomarim-lago'));
  await one.goto(shop(account, 'pomarim-lago/conta/login'));
  await identify(one, 'maria@exemplo.com.br');
  // This tab was opened as a guest's and is not reloaded; it has to learn of the login by itself.
  await expect(other.getByRole('button', { name: 'Olá, Maria' })).toBeVisible();

  // renewed tokens are no other login: what is typed in another tab stays
  await other.goto(shop(account, 'pomarim-lago/conta/dados-pessoais'));
  const name = other.getByRole('textbox', { name: /^Nome/ });
  await name.fill('Maria Clara');
  await control(one, 'expireTokens', { account });
  // Starts listening before the reload, since the answer could otherwise arrive unnoticed.
  // Requests without a body have null as postData, hence the empty string.
  const renewed = one.waitForResponse((each) => /RefreshAccessToken/.test(each.request().postData() ?? ''));
  await one.reload();
  await renewed;
  await expect(one.getByRole('button', { name: 'Olá, Maria' })).toBeVisible();
  // A tab that took the renewed tokens for another login and started afresh would have lost the
  // typed name.
  await expect(name).toHaveValue('Maria Clara');

  // sessionStorage belongs to a single tab, so the tab that logs out can't clear this one's. The
  // other tab must remove the notes itself when it hears of the logout.
  const typed = JSON.stringify({ customer: 'maria', invoiceDocument: '111.444.777-35' });
  await other.evaluate((notes) => sessionStorage.setItem('purchase', notes), typed);
  // The logout must take effect in the browser even if the server's answer to it is an error.
  await control(one, 'next', { account, operation: 'Logout', error: { message: 'Fora do ar' } });
  await tap(one, 'Olá, Maria');
  await one.getByRole('menuitem', { name: 'Sair' }).click();
  await expect(one.getByText(/^Um erro inesperado aconteceu/)).toBeVisible();
  await expect(other.getByRole('button', { name: 'Minha conta' })).toBeVisible();
  await expect(other.getByRole('link', { name: /^Carrinho/ })).toBeHidden();
  await expect.poll(() => other.evaluate(() => JSON.stringify(sessionStorage))).not.toContain('111.444');
});

test('a page that is left takes no lock along, and another’s lock holds nobody up for long', async ({
  context,
}) => {
  // Firefox freezes the page that a customer leaves, together with its locks
  const left = await context.newPage();
  await left.goto(shop('pomarim', 'pomarim-lago'));
  // The attribute goes when the page's scripts are running. Before that, nothing in the page could
  // react to the event sent below.
  await expect(left.locator('[data-asleep]')).toHaveCount(0);
  const asked = await left.evaluate(async () => {
    const names: string[] = [];
    // Only records the names: the work that would run under a lock is not carried out. The reload
    // further down brings the real function back.
    navigator.locks.request = async (name: string) => void names.push(name);
    // An own property of document hides the one it inherits, so the page's listeners read 'hidden'
    // while the tab is in fact visible.
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
    // Lets the promises that the listeners have started go on for a moment, so that a lock
    // requested slightly later is recorded too.
    await new Promise((resolve) => setTimeout(resolve));
    return names;
  });
  expect(asked).toEqual([]);

  await left.reload();
  // The promise never settles, so this tab holds the lock for as long as its page is open. void
  // keeps evaluate from waiting for it as well.
  await left.evaluate(() => void navigator.locks.request('tokens', () => new Promise(() => {})));
  const next = await context.newPage();
  await next.goto(shop('pomarim', 'pomarim-lago'));
  // The second tab must start up although the first still holds 'tokens', and within the time that
  // expect waits.
  await expect(next.locator('[data-asleep]')).toHaveCount(0);
});

test('what is pressed or typed before the scripts have loaded is done afterwards, and only once', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  const account = ownShop('pomarim');
  // A gate for the scripts: each request waits for the promise that awake holds at that moment. To
  // hold back the scripts of another page, a new promise must be set before the navigation, and
  // wake then lets them through.
  let wake = () => {};
  let awake = new Promise<void>((resolve) => (wake = resolve));
  await page.route('**/*.js', async (route) => {
    await awake;
    await route.continue();
  });
  // 'commit' returns as soon as the answer begins. Waiting for the load event could take forever,
  // because the scripts are held back until wake.
  await page.goto(shop(account, 'pomarim-palmeiras/conta/login'), { waitUntil: 'commit' });
  await page.getByTestId('loginInputUsernameForm').fill('maria@exemplo.com.br');
  await page.keyboard.press('Enter');
  // The press has been noted but not yet carried out; the password field can only be filled once
  // the scripts have done so.
  await expect(page.locator('[data-pressed]')).toHaveCount(1);
  wake();
  await page.getByTestId('loginInputPasswordForm').fill('feira123');
  await page.keyboard.press('Enter');
  // The \b keeps 'Carrinho: 1' from also matching 10 or more products.
  const cart = (count: number) => page.getByRole('link', { name: new RegExp(`^Carrinho: ${count}\\b`) });
  await expect(cart(0)).toBeVisible();

  const field = page.getByRole('searchbox').first();
  const plus = page.getByRole('main').getByRole('button', { name: /Aumentar a quantidade|Adicionar/ });
  let count = 0;
  for (const path of ['', '/busca?q=arroz', '/produto/picanha-10071']) {
    awake = new Promise((resolve) => (wake = resolve));
    await page.goto(shop(account, `pomarim-palmeiras${path}`), { waitUntil: 'commit' });
    await field.fill('leite');
    // Three presses on two buttons leave a single mark and add one product to the cart: the last
    // button pressed counts, and its second press isn't added to the first.
    for (const place of [1, 0, 0]) await plus.nth(place).click();
    await expect(page.locator('[data-pressed]')).toHaveCount(1);
    wake();
    // The count grows by one for each page, so the three rounds end at 3. A press that was lost or
    // done twice would give another number.
    await expect(cart(++count)).toBeVisible();
    await expect(page.locator('[data-pressed]')).toHaveCount(0);
    await expect(field).toHaveValue('leite');
  }

  awake = new Promise((resolve) => (wake = resolve));
  await page.reload({ waitUntil: 'commit' });
  await field.fill('leite');
  // The search must work as a plain form here: the title of the results is checked while the
  // scripts are still held back.
  await page.keyboard.press('Enter');
  await expect(page).toHaveTitle(/^leite/);
  wake();

  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  // Next.js fetches the data of the next page from this path when a link is followed without a
  // full load. Holding it back makes the time between press and new page long enough to observe.
  await page.route('**/_next/data/**', async (route) => {
    await answered;
    await route.continue();
  });
  await cart(count).click();
  await expect(page.locator('[data-leaving]')).toHaveCount(1);
  answer();
  await expect(page.getByRole('heading', { name: 'Carrinho' })).toBeVisible();
  await expect(page.locator('[data-leaving]')).toHaveCount(0);

  awake = new Promise((resolve) => (wake = resolve));
  await page.reload({ waitUntil: 'commit' });
  await expect(page.locator('[data-asleep]')).toHaveCount(1);
  // Goes back from a page whose scripts haven't run. The browser alone must bring up the results
  // of the search again.
  await page.goBack({ waitUntil: 'commit' });
  await expect(page).toHaveTitle(/^leite/);
  wake();
});

test("a customer's page shows the gateway's current data, even if it was open a moment ago", async ({
  page,
}) => {
  const account = ownShop('pomarim');
  await page.goto(shop(account, 'pomarim-palmeiras/conta/login'));
  await identify(page, 'maria@exemplo.com.br');
  // Works only from the store's home, where both the login and the later step back arrive.
  const openOrders = async () => {
    // the menu would close when the home comes
    await expect(page.getByRole('heading', { name: 'Ofertas da semana' })).toBeVisible();
    await tap(page, 'Olá, Maria');
    await page.getByRole('menuitem', { name: 'Compras' }).click();
  };
  const order = page.getByRole('main').getByRole('link', { name: /48172/ });
  await openOrders();
  await expect(order).toContainText(/em separação/i);
  await page.goBack();
  // Changes the order behind the back of the page, which has already shown it once. A copy kept
  // from the first visit would still say 'em separação'.
  await control(page, 'changeOrder', { account, id: '48172', status: 'CANCELED' });
  await openOrders();
  await expect(order).toContainText(/cancelado/i);
});

test('no address, cookie or product name can redirect a customer to another site or run a script', async ({
  page,
  request,
}) => {
  const account = ownShop('pomarim');
  // The closing tag would end a script element in which the name is embedded as data, and the rest
  // would run, unless the page escapes it.
  const name = '</script><script>alert(1)</script>';
  await control(page, 'change', { account, products: { 'Picanha Estância resfriada': { name } } });
  // Called only if the alert opens; the comparison of two different texts then makes the test
  // fail.
  page.on('dialog', () => expect('a script').toBe('a text'));
  await page.goto(shop(account, 'pomarim-palmeiras/produto/x-10071'));
  await expect(page.getByRole('heading', { name })).toBeVisible();
  // The last escape is cut short, so decoding this path throws an error in JavaScript. The
  // customer must still get the page for unknown addresses.
  await page.goto(shop(account, '%E0%A4%A'));
  await expect(page.getByText('Não encontramos esta página')).toBeVisible();

  const login = 'pomarim-lago/conta/login?next=';
  // Having a token cookie is enough for the login page to send the visitor on, whatever its value,
  // so the redirect can be tested without logging in.
  const customer = { cookie: 'token=anything' };
  // Path, status, target of the redirect and additional headers. %09 and %0A are a tab and a line
  // feed, which URL parsers drop: '/../%09/evil.example/x' turns into '/..//evil.example/x' and
  // then '//evil.example/x', an address on another host. 'constructor' is a name that every
  // ordinary JavaScript object inherits, so it must not pass for a store.
  for (const [path, status, location, sent] of [
    ['%2Fevil.example/conta/pedidos', 404],
    ['pomarim-lago/conta/pedidos', 307, '/pomarim-lago/conta/login?next=%2Fconta%2Fpedidos'],
    [`${login}%2Fconta%2Fpedidos`, 307, '/pomarim-lago/conta/pedidos', customer],
    [`${login}%2F..%2F%09%2Fevil.example%2Fx`, 307, '/pomarim-lago', customer],
    [`${login}%2F..%2F%0A%2Fevil.example%2Fx`, 307, '/pomarim-lago', customer],
    ['nada', 404],
    ['nada/produto/x-10071', 404],
    ['pomarim-lago/constructor', 404],
    ['_tenants/azulao.localhost/azulao-batel', 307, '/'],
    ['admin', 307, 'https://admin.pomarim.example'],
    ['api/revalidate?account_id=localhost&secret=', 401],
    ['', 200, undefined, { cookie: 'favorite_store=//evil.example' }],
    ['', 404, undefined, { host: 'evil.example' }],
    ['', 200, undefined, { 'x-forwarded-host': 'evil.example' }],
  ] as const) {
    const address = `http://localhost:${STOREFRONT_PORT}/${path}`;
    // Without following redirects, so that status and location are those of the first answer.
    const answer = await request.get(address, { headers: { ...sent }, maxRedirects: 0 });
    // The path is on both sides only to show in a failure which row it was. Rows without a target
    // expect the location to be undefined.
    expect([path, answer.status(), answer.headers().location]).toEqual([path, status, location]);
    if (status === 307) continue;
    const headers = {
      'x-frame-options': 'DENY',
      'referrer-policy': 'strict-origin-when-cross-origin',
      'strict-transport-security': 'max-age=31536000',
    };
    expect(answer.headers()).toMatchObject(headers);
  }
});

// The same idea in the browser, which does its own parsing: it drops tabs and line feeds, reads a
// backslash as a slash and %2e%2e as '..', so each of these could end up as '//evil.example'.
for (const next of ['/../\t/evil.example/x', '/..\n\\evil.example', '/%2e%2e//evil.example']) {
  test(`a login on the way to ${JSON.stringify(next)} ends in the store`, async ({ page }) => {
    // URLSearchParams encodes the control characters and the backslash, so they reach the login
    // page unchanged.
    const login = `pomarim-palmeiras/conta/login?${new URLSearchParams({ next })}`;
    await page.goto(shop(ownShop('pomarim'), login));
    await identify(page, 'maria@exemplo.com.br');
    await expect(page).toHaveURL(/localhost:\d+\/pomarim-palmeiras$/);
    await expect(page.getByRole('button', { name: 'Olá, Maria' })).toBeVisible();
  });
}

test('a shop that was closed opens again for its customers', async ({ page }) => {
  const account = ownShop('pomarim');
  const setOpen = async (active: boolean) => {
    const ecommerce = { app: { active }, web: { active } };
    await control(page, 'change', { account, configuration: { ecommerce } });
    // makes the server ask for the shop's state again, without rendering any page anew
    const query = `secret=sample&account_id=${account}.localhost&path=-`;
    await page.request.get(`http://localhost:${STOREFRONT_PORT}/api/revalidate?${query}`);
  };
  await page.context().addCookies([{ name: 'favorite_store', value: 'pomarim-lago', url: shop(account) }]);
  // Closed comes first: the second visit then shows that the answer 503 isn't kept once the shop
  // is open again.
  for (const [isOpen, status] of [
    [false, 503],
    [true, 200],
  ] as const) {
    await setOpen(isOpen);
    expect((await page.goto(shop(account, 'pomarim-lago')))?.status()).toBe(status);
  }
});

test('pages requested by many customers of several retailers at once are the same as for one alone', async ({
  request,
}) => {
  // The host decides which retailer answers at the same port. Both have a product under x-10071,
  // so a page stored without regard to the host would show up as a difference.
  const pages = [
    ['localhost', '/pomarim-estacao'],
    ['localhost', '/pomarim-lago/produto/x-10071'],
    ['azulao.localhost', '/azulao-batel'],
    ['azulao.localhost', '/azulao-juveve/produto/x-10071'],
    ['azulao.localhost', '/azulao-juveve/combo/cesta-1'],
  ];
  // Gives each request a customer's name in its cookies. The name must not appear anywhere in the
  // page, since a page shared between customers would pass it on.
  const read = async ([host, path]: string[], customer: string) => {
    const headers = { host, cookie: `token=${customer}; favorite_address=${customer}` };
    const answer = await request.get(`http://localhost:${STOREFRONT_PORT}${path}`, { headers });
    const text = await answer.text();
    expect(text).not.toContain(customer);
    // only the visible part: the order of the data behind it can differ
    const [drawn = ''] = text.split('<script id="__NEXT_DATA__"');
    // the gateway moves the last days of its products on at midnight
    return drawn.replace(/<style[^]*?<\/style>|VAL [\d/]+/g, '');
  };
  const alone: string[] = [];
  // One request after the other, so that these texts can serve as the standard for the
  // simultaneous ones.
  for (const page of pages) alone.push(await read(page, 'nobody-yet'));
  for (let round = 0; round < 10; round++) {
    const customers = Array.from({ length: 20 }, (_, index) => `customer-${round}-${index}`);
    // 20 requests at once over five pages make four for each page, and 200 in all ten rounds. The
    // 5 must equal the number of pages, here and in the comparison: customer 7 reads page 2 and is
    // compared with alone[2].
    const together = await Promise.all(customers.map((name, index) => read(pages[index % 5], name)));
    together.forEach((text, index) => expect(text).toBe(alone[index % 5]));
  }
});
