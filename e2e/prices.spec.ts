/*
 * Changes the gateway's answers on their way to the app, to see whether the layout bears high
 * prices and long texts. One test sets all known amounts through charge and measures with
 * brokenAmounts on several screens; the other swaps the texts of products and empties the combos.
 * The routes are set before the app is opened, as answers that came earlier would keep their own
 * content.
 */
import { expect, test, type Locator, type Page } from '@playwright/test';
import { gateway, logIn, openMenu, ownShop, press, reachHome, reachShop } from './customer';

// an answer may still be on its way when a test ends
test.afterEach(({ page }) => page.unrouteAll({ behavior: 'ignoreErrors' }));

/**
 * An amount under a name that isn't listed here keeps its value.
 */
const amounts = ['price', 'discounted_price', 'total_value', 'total_spend', 'total_discount'];

/** Makes everything in the gateway's answers cost as much. */
const charge = (page: Page, amount: number) =>
  page.route(`${gateway}/graphql`, async (route) => {
    const response = await route.fetch();
    // Works on the raw text and so finds the fields at any depth. The first digit must be 1 to 9:
    // 12.5 is replaced, while 0, 0.5 and null stay as they are.
    const known = new RegExp(`"(${amounts.join('|')})":[1-9][\\d.]*`, 'g');
    await route.fulfill({ response, body: (await response.text()).replace(known, `"$1":${amount}`) });
  });

/** The amounts whose figures stand on more than one line. */
const brokenAmounts = (page: Page) =>
  page.evaluate(() => {
    const broken: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode as Text;
      // Finds figures such as "99.999,90". The currency sign isn't part of the match, so a break
      // between it and the figures doesn't count.
      for (const { 0: amount, index } of text.data.matchAll(/[\d.]+,\d\d/g)) {
        const range = document.createRange();
        range.setStart(text, index);
        range.setEnd(text, index + amount.length);
        // A text that wraps has a rectangle for each line, and their tops differ. The set merges
        // equal tops, so more than one left means a broken amount.
        if (new Set([...range.getClientRects()].map(({ top }) => top)).size > 1) broken.push(amount);
      }
    }
    return broken;
  });

test('on a narrow phone, prices up to R$ 99.999,90 stand on one line', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 780 });
  await charge(page, 99_999.9);
  await reachHome(page, ownShop('pomarim'));
  await logIn(page, 'maria@exemplo.com.br');
  // Hidden amounts are left out, so first and nth count only those that can be seen.
  const amount = page.getByText('R$ 99.999,90').filter({ visible: true });
  const holds = async (what: string) => {
    // Comes first because the measurement looks only once, and a page without amounts would pass
    // it.
    await expect(amount.first()).toBeVisible();
    expect(await brokenAmounts(page), what).toEqual([]);
  };
  await holds('the club’s offers');
  await openMenu(page);
  await press(page, 'Quanto economizei');
  await holds('the savings');
  await amount.nth(1).click();
  await expect(page.getByText('Produtos', { exact: true })).toBeVisible();
  await holds('a receipt');
  await press(page, 'Voltar');
  await press(page, 'Voltar');
  await openMenu(page);
  await press(page, 'Compras');
  await page
    .getByRole('link', { name: /^Pedido número/ })
    .first()
    .click();
  await expect(page.getByText('Itens da compra')).toBeVisible();
  await holds('an order');
});

test('long texts stay on their card, and a combo without products keeps its height', async ({ page }) => {
  const name = 'Fatiado bem fininho, na embalagem econômica';
  await page.route(`${gateway}/graphql`, async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    for (const carousel of answer.data?.store?.carousels ?? []) {
      carousel.comboItems = [];
      for (const product of carousel.products ?? [])
        Object.assign(product, { variants: [{ id: '1', name, default: true }], quantityDescription: name });
    }
    await route.fulfill({ response, json: answer });
  });
  await reachShop(page, ownShop('pomarim'));
  const card = page.getByTestId(/^productItem/).first();
  const texts = card.getByText(name);
  // The same text is the name of the variant and the description of the quantity, so the card
  // shows it twice.
  await expect(texts).toHaveCount(2);
  const rightOf = (place: Locator) => place.evaluate((node) => node.getBoundingClientRect().right);
  for (const text of await texts.all()) expect(await rightOf(text)).toBeLessThan(await rightOf(card));
  const combo = page.getByTestId(/^featuredComboItemDetails/).first();
  expect((await combo.boundingBox())?.height).toBeGreaterThan(200);
});
