/*
 * Scrolls long lists and shop pages, then checks what the document holds and what the customer
 * sees. The table of cases makes one test per list on the kit page: `swipe` scrolls it and returns
 * the point that is examined afterwards. The other tests open a shop, and `homes` runs the last
 * one in both the app and the storefront.
 */
import { expect, test, type Page } from '@playwright/test';
import { ownShop, reachShop, shop, swipe } from './customer';

const cases = [
  {
    what: 'a list of 500 stores',
    part: 'store',
    findScroller: (page: Page) => page.getByTestId('stores'),
    way: { yDistance: -4000 },
    mostParts: 32,
  },
  {
    what: 'a strip of 40 products',
    part: 'product',
    findScroller: (page: Page) => page.getByRole('group').filter({ has: page.getByTestId('product') }),
    way: { xDistance: -4000 },
    mostParts: 16,
  },
];

for (const { what, part, findScroller, way, mostParts } of cases) {
  test(`${what} keeps few parts, and shows them wherever the customer scrolls`, async ({ page }) => {
    await page.goto('/kit/lists');
    const parts = findScroller(page).first().getByTestId(part);
    const first = await parts.first().textContent();
    const place = await swipe(page, parts, way);
    // `count` includes parts outside the screen, so of 500 stores fewer than 32 may be in the
    // document at once.
    expect(await parts.count()).toBeLessThan(mostParts);
    await expect(parts.filter({ hasText: first! })).toHaveCount(0);
    // Looks up what lies under the point, because a blank stretch would pass both checks above.
    // Polling gives the list time to fill in.
    await expect
      .poll(() =>
        page.evaluate(
          ({ x, y }) =>
            document.elementFromPoint(x, y)?.closest('[data-testid]')?.getAttribute('data-testid'),
          place,
        ),
      )
      .toBe(part);
  });
}

test('a picture is loaded before the customer scrolls to it', async ({ page }) => {
  await reachShop(page, ownShop('pomarim'));
  const picture = page.locator('img[src*="combo-cafe"]');
  await expect(picture).toHaveJSProperty('complete', true);
  await expect(picture).not.toBeInViewport();
});

const homes = {
  app: (page: Page) => reachShop(page, ownShop('pomarim')),
  storefront: (page: Page) => page.goto(shop('pomarim', 'pomarim-estacao')),
};

for (const [name, openHome] of Object.entries(homes)) {
  test(`a combo that is scrolled to in the ${name} is added by its button, and opened by its picture`, async ({
    page,
  }) => {
    await openHome(page);
    const picture = page.getByTestId(/^featuredComboItemDetailsCard/).first();
    await page.mouse.move(195, 500);
    // A card that is missing gives no `y` or exceeds the 100 ms. Either fails this try, and the
    // wheel turns another 100 pixels.
    await expect(async () => {
      await page.mouse.wheel(0, 100);
      expect((await picture.boundingBox({ timeout: 100 }))?.y).toBeLessThan(450);
    }).toPass({ intervals: [50] });
    await page
      .getByTestId(/^featuredComboItemAddToCartButton/)
      .first()
      .click();
    await expect(page.getByText('Entre para continuar')).toBeVisible();
    await page.keyboard.press('Escape');
    await picture.click({ position: { x: 100, y: 40 } });
    await expect(page.getByText('Produtos do combo')).toBeVisible();
  });
}
