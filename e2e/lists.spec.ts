/*
 * Plays through shopping lists and flyers as a customer would: changes from two browsers, goods on
 * their way between product, list and cart, items typed by hand, and the zoom of a flyer. Each
 * test takes its account from ownShop, and those about lists log Maria in and go through the menu.
 * The outcome is mostly read from the names of buttons, which carry the number of items, so every
 * added or deleted item shifts the numbers that later steps wait for.
 */
import { expect, test, type Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { control, logIn, openMenu, ownShop, press, reachHome, reachShop } from './customer';

// otherwise colours are checked while elements still fade in
test.use({ contextOptions: { reducedMotion: 'reduce' } });

const maria = 'maria@exemplo.com.br';

/**
 * Presses "back" by key, because a message may cover the button. Waits until the sheet has closed, since that moves the
 * focus.
 */
async function goBack(page: Page) {
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('button', { name: 'Voltar' }).press('Enter');
}

async function openLists(page: Page) {
  await openMenu(page);
  await press(page, 'Listas');
}

/**
 * A string matches any part of the name, whether in capitals or not; a pattern is needed where the
 * case or the end of the name counts.
 */
const item = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });

async function deleteItem(page: Page, name: string) {
  // Only the start of the button's name is fixed, so more text may follow the item. The name
  // enters the pattern unescaped and must not contain characters with a meaning there.
  await press(page, new RegExp(`^Mais opções: ${name}`));
  await press(page, 'Excluir');
}

/** Types as the keyboards of Android do: they replace the whole word at each letter until it is complete. */
async function composeWord(page: Page, word: string) {
  // The command below belongs to the DevTools protocol, so this needs Chromium. It writes into
  // whichever field has the focus.
  const device = await page.context().newCDPSession(page);
  // For "café" this sends "c", "ca", "caf" and "café", each in place of the one before and with
  // the cursor at its end. Nothing commits the word afterwards, so the step that follows has to
  // make the app keep it.
  for (let end = 1; end <= word.length; end++) {
    const composed = { text: word.slice(0, end), selectionStart: end, selectionEnd: end };
    await device.send('Input.imeSetComposition', composed);
  }
}

/** Opens the list again, and scrolls to its end. */
async function reopen(page: Page, length: number) {
  // not by mouse wheel, which could still scroll the former screen
  const scrollTo = (top: number) =>
    page.getByTestId('list').evaluate((list, to) => void (list.scrollTop = to), top);
  await goBack(page);
  // The number in the button's name is part of the check: the list is only opened once the
  // overview counts that many items.
  await press(page, new RegExp(`^Compras do mês Itens: ${length}`));
  await expect(async () => {
    // Repeated, because rows may come or grow after a scroll. A position beyond the end is cut to
    // the end by the browser.
    await scrollTo(9000);
    await expect(page.getByTestId(`select-${length - 1}`)).toBeVisible({ timeout: 500 });
  }).toPass();
  // Rows count from 0: a list of 24 ends with select-23, and select-24 would be one too many.
  await expect(page.getByTestId(`select-${length}`)).toHaveCount(0);
  await scrollTo(0); // rows outside the view aren't mounted
}

test('a list that is changed in two browsers loses nothing, even when answers and the network get lost', async ({
  page,
  context,
  browser,
}) => {
  test.slow(); // it runs two browsers
  const account = ownShop('pomarim');
  // A context of its own has its own cookies and storage, so it acts as a second device on the
  // same account.
  const other = await (await browser.newContext({ reducedMotion: 'reduce', locale: 'pt-BR' })).newPage();
  const openMonth = async (one: Page) => {
    await reachShop(one, account);
    await logIn(one, maria);
    await openLists(one);
    await press(one, /^Compras do mês/);
    await expect(item(one, /Feijão/)).toBeVisible();
  };
  // Both browsers must have the list open before the first change, so that each later works on a
  // copy that the other has made old.
  await Promise.all([page, other].map(openMonth));
  await expectAccessible(page, 'a shopping list');

  // Has to come before the click, as it concerns the next update that the account sends.
  await control(page, 'next', { account, operation: 'UpdateShoppingListItems', lose: true });
  await item(page, /Feijão/).click();
  await deleteItem(page, 'Arroz');
  await reopen(page, 24);
  await expect(item(page, /Feijão/)).toBeChecked();

  // The connection goes right after this click, so the change may not have got through. Meanwhile
  // the other browser checks "Café" and deletes "Leite", which brings the 24 items down to 23.
  await item(page, /Tomate/).click();
  await context.setOffline(true);
  await item(other, /Café/).click();
  await deleteItem(other, 'Leite');
  // The page must have noticed the lost connection before it comes back, otherwise there would be
  // nothing to recover from.
  await expect(page.getByRole('alert')).toBeVisible();
  await context.setOffline(false);
  for (const one of [other, page]) {
    // changes made at the same moment may need another reload until all are there
    await expect(async () => {
      await reopen(one, 23);
      for (const name of [/Feijão/, /Café/, /Tomate/])
        await expect(item(one, name)).toBeChecked({ timeout: 500 });
    }).toPass();
    await expect(item(one, /Arroz|Leite/)).toHaveCount(0);
  }
});

test('a product goes on a new list, the list into the cart, and the cart on another list', async ({
  page,
}) => {
  await reachShop(page, ownShop('pomarim'));
  await logIn(page, maria);
  await page.getByText('Ovos caipiras').first().click();
  // "other" lists, because the product is on one already; the button says so once the lists are loaded
  await press(page, 'Adicionar a outras listas');
  await press(page, /Criar uma nova lista/);
  await page.getByLabel('Nome da lista').fill('Café da manhã');
  await press(page, 'Salvar');
  await goBack(page);

  await openLists(page);
  await press(page, 'Mais opções: Café da manhã');
  await press(page, 'Adicionar ao carrinho');
  await expect(page.getByText('Lista adicionada ao carrinho')).toBeVisible();
  await goBack(page);
  await page
    .getByRole('link', { name: /^Carrinho/ })
    .last()
    .click();
  await press(page, /^Mais opções: Ovos caipiras/);
  await press(page, 'Adicionar à lista');
  await item(page, /Churrasco/).click();
  await press(page, 'Salvar');
  await goBack(page);
  await openLists(page);
  // The new list holds just the eggs it was made for, and "Churrasco" counts 3 with the eggs that
  // came from the cart.
  for (const list of [/^Café da manhã Itens: 1/, /^Churrasco Itens: 3/])
    await expect(page.getByRole('button', { name: list })).toBeVisible();
});

test('a member of a club without a shop writes an offer on a list, and more by hand', async ({ page }) => {
  await reachHome(page, ownShop('girassol'));
  await logIn(page, maria);
  await press(page, 'Ver mais: Ofertas do Clube');
  await press(page, /^Adicionar à lista: Morango/);
  await item(page, /Feira de sábado/).click();
  await expectAccessible(page, 'a choice of lists');
  await press(page, 'Salvar');
  await expect(page.getByRole('dialog')).toBeHidden();
  await goBack(page);
  await openLists(page);
  await press(page, /^Feira de sábado Itens: 5/);
  await press(page, 'Adicionar item');
  // Typed without choosing a field, so the button must have put the focus into one. After Enter
  // the focus must still be in a field for the next word.
  await page.keyboard.type('ovos');
  await page.keyboard.press('Enter');
  await composeWord(page, 'café');
  // This click takes the place of Enter: the half-composed "café" has to be kept although it was
  // never confirmed.
  await item(page, /COUVE/).click();
  await press(page, 'Excluir: BANANA');
  await goBack(page);
  // The 5 items from before, plus "ovos" and "café", less the banana, make 6.
  await press(page, /^Feira de sábado Itens: 6/);
  for (const name of ['TOMATE', 'COUVE']) await expect(item(page, name)).toBeChecked();
  // The pattern alone proves that small letters were turned into capitals, since the string "OVOS"
  // would match "ovos" as well.
  for (const name of [/Morango/, 'OVOS', /: CAFÉ$/]) await expect(item(page, name)).not.toBeChecked();
});

test('a customer pages through a flyer and zooms in', async ({ page }) => {
  await reachHome(page, ownShop('girassol'));
  await openMenu(page);
  await press(page, 'Encartes');
  await page.getByRole('link', { name: 'ENCARTE DA SEMANA' }).click();
  await expect(page.getByRole('heading', { name: 'Encarte da semana' })).toBeVisible();
  // Without exact, the name would also match "Ampliar a página 3".
  await page.getByRole('button', { name: 'Página 3', exact: true }).click();
  await expect(page.getByText('3/4')).toBeVisible();
  const picture = page.getByRole('button', { name: 'Ampliar a página 3' });
  await picture.click();
  await expect(picture).toHaveAttribute('aria-pressed', 'true');
  // Checked while the page is enlarged, hence between the two clicks.
  await expectAccessible(page, 'a flyer');
  await picture.click();
  await expect(picture).toHaveAttribute('aria-pressed', 'false');
});
