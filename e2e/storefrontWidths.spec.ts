/*
 * Measures the storefront's layout in a real browser at phone, tablet and desktop widths. Most
 * tests set a window size, open a page and compare the boxes of elements with each other or with
 * the window's edges. Boxes are relative to the window, so vertical positions only compare while
 * nothing scrolls in between, whereas left edges survive vertical scrolling.
 */
import { expect, test, type Locator, type Page } from '@playwright/test';
import { control, identify, ownShop, shop } from './customer';

/**
 * `boundingBox` gives null for an element that isn't visible. The `!` only quiets the type
 * checker: the test then stops when it reads a side of the box.
 */
const boxOf = async (element: Locator) => (await element.boundingBox())!;

/** Scrolls to an element, which may only be mounted then. */
async function scrollTo(page: Page, element: Locator) {
  await element.scrollIntoViewIfNeeded();
  await expect(element).toBeInViewport();
}

for (const width of [390, 768, 1024, 1440]) {
  test(`the home stands in its columns at ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height: 900 });
    await page.goto(shop('pomarim', 'pomarim-palmeiras'));
    const heading = await boxOf(page.getByRole('heading', { name: 'Ofertas da semana' }));
    const bannerForPhones = page.getByRole('link', { name: /^Churrasco:/ });
    // The banner must be absent, not merely hidden, from 768 px on: 390 expects one link, the
    // three wider windows none.
    await expect(bannerForPhones).toHaveCount(width < 768 ? 1 : 0);

    const shelf = page.locator('section').filter({ hasText: 'Cesta do café da manhã' });
    await scrollTo(page, shelf);
    const combo = await boxOf(shelf.locator('.featured'));
    const card = await boxOf(shelf.getByTestId(/^productItem/).first());
    // With 0 digits, `toBeCloseTo` accepts a difference of less than half a pixel, which leaves
    // room for fractions in the layout.
    expect(combo.height).toBeCloseTo(card.height, 0);

    const banner = page.getByRole('link', { name: /^Clube Pomarim/ });
    await scrollTo(page, banner);
    const { width: wide, height: high } = await boxOf(banner);
    // 17 / 28 is about 0.607. With one digit, anything less than 0.05 away passes, roughly 0.56 to
    // 0.65.
    expect(wide / high).toBeCloseTo(17 / 28, 1);
    await expect(page.getByRole('img', { name: /^Entrega:/ }), 'the banner that leads nowhere').toHaveCount(
      1,
    );
    const notes = page.getByText(/^Ofertas válidas/);
    expect((await boxOf(notes)).x).toBeCloseTo(heading.x, 0);
  });

  test(`the header's menu and its stores stay in the window at ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height: 900 });
    await page.goto(shop(ownShop('pomarim'), 'pomarim-palmeiras/conta/login'));
    await identify(page, 'maria@exemplo.com.br');
    // the menu would close when the home comes
    await expect(page.getByRole('heading', { name: 'Ofertas da semana' })).toBeVisible();
    await page.getByRole('button', { name: 'Olá, Maria' }).click();
    await expect(page.getByRole('menuitem', { name: 'Sair' })).toBeInViewport({ ratio: 1 });
    await expect(page.getByRole('link', { name: /^Carrinho/ })).toBeInViewport({ ratio: 1 });
    await page.keyboard.press('Escape');

    await page.getByRole('button', { name: /Pomarim Palmeiras/ }).click();
    const store = await boxOf(page.getByRole('dialog').locator('section'));
    expect(store.x).toBeGreaterThanOrEqual(16);
    const last = page.getByRole('dialog').getByRole('link').last();
    await scrollTo(page, last);
    // The last link must end more than 16 px above the lower edge of its section. For a section
    // from 50 to 850, that is above 834. `store` was measured before the scrolling, so the section
    // itself must stay in place while its content moves.
    expect((await boxOf(last)).y + (await boxOf(last)).height).toBeLessThan(store.y + store.height - 16);
  });
}

test('a banner can be clicked wherever it shows, and the keyboard reaches it once', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' }); // the banners don't move by themselves
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(shop('pomarim', 'pomarim-palmeiras'));
  // Links inside `aria-hidden` slides are the copies that fill the row beside the real banners.
  // Customers can click them, but the Tab key must pass them by: after "Encarte", the next stop is
  // "Hortifrúti".
  const copies = page.locator('.slides [aria-hidden=true] a').filter({ visible: true });
  await expect(copies).toHaveCount(4);
  await page.getByRole('link', { name: /^Quarta da feira:/ }).focus();
  for (const name of [/^Café da manhã:/, /^Casa limpa:/, /^Encarte/, 'Hortifrúti']) {
    await page.keyboard.press('Tab');
    await expect(page.getByRole('link', { name }).first()).toBeFocused();
  }

  const last = page.getByRole('link', { name: /^Encarte/ });
  // Brings the last banner to the start of the row, so that a copy of the first one shows after
  // it. A click on this copy must lead where the first banner leads.
  await last.evaluate((link) => link.scrollIntoView({ inline: 'start', block: 'nearest' }));
  await copies.and(page.getByLabel(/^Quarta da feira:/)).click();
  await expect(page).toHaveURL(/hortifruti$/);
});

test('two banners take turns on a phone, and stand side by side on a wide page', async ({ page }) => {
  const account = ownShop('pomarim');
  // The picture lies in the address itself, so it needs no request to a server.
  const path = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg"/>')}`;
  const banners = ['Feira', 'Padaria'].map((name) => ({
    ...{ id: name, name, type: 'HOME', device: 'ALL' },
    media: { type: 'IMAGE', path },
  }));
  await control(page, 'change', { account, store: { banners } });
  await page.goto(shop(account, 'pomarim-palmeiras'));
  const [first, second] = banners.map(({ name }) => page.getByRole('img', { name }));
  // First, second, first again: the third check proves that the turn starts over after the last
  // banner.
  await expect(first).toBeInViewport({ ratio: 1 });
  await expect(second).toBeInViewport({ ratio: 1 });
  await expect(first).toBeInViewport({ ratio: 1 });

  await page.setViewportSize({ width: 1280, height: 900 });
  // Exactly two pictures means that no copies are made when both banners fit side by side.
  await expect(page.locator('.slides img')).toHaveCount(2);
  for (const banner of [first, second]) await expect(banner).toBeInViewport({ ratio: 1 });
});

test('the products of a list fill windows between a phone and a tablet', async ({ page }) => {
  await page.goto(shop('pomarim', 'pomarim-palmeiras/hortifruti'));
  for (const width of [520, 767]) {
    await page.setViewportSize({ width, height: 900 });
    const cards = page.getByTestId(/^productItem/);
    const [first, third] = [await boxOf(cards.first()), await boxOf(cards.nth(2))];
    // The third card shares its top with the first, so three stand in a row, with 16 px free on
    // either side. At 520 the row must end at 504, at 767 at 751. Thirds of a width can be
    // fractions, hence the rounding.
    expect([first.x, third.y, Math.round(third.x + third.width)]).toEqual([16, first.y, width - 16]);
  }
});

test('rows that are wider than the window can be scrolled with a mouse', async ({ page }) => {
  await page.setViewportSize({ width: 768, height: 900 });
  for (const [path, row] of [
    ['', page.locator('.departments')],
    ['/mercearia', page.getByRole('navigation', { name: 'Mercearia' })],
  ] as const) {
    await page.goto(shop('pomarim', `pomarim-palmeiras${path}`));
    const last = row.getByRole('link').last();
    // Without this check, a row that fits the window would pass without having been scrolled.
    await expect(last).not.toBeInViewport({ ratio: 1 });
    await row.hover();
    await row.getByRole('button', { name: 'Próxima' }).click();
    await expect(last).toBeInViewport({ ratio: 1 });
  }
});
