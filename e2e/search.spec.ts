/*
 * Drives the product search as a customer would, by keyboard, touch, mouse and voice, and checks
 * the results, the field and the requests behind them. Most tests go through `openSearch`, and
 * then through `searchFor` or the filter sheet. `count` waits for the heading of the results,
 * which keeps later steps from acting on an older list. `scrollTo` loads further pages by
 * scrolling until a given text shows up.
 */
import { expect, test, type Locator, type Page } from '@playwright/test';
import { control, identify, ownShop, press, reachShop } from './customer';

// `page.touchscreen.tap` throws in a context without touch.
test.use({ hasTouch: true });

const field = (page: Page) => page.getByRole('searchbox', { name: 'Buscar produtos' });
const count = (page: Page, text: string | RegExp) => expect(page.getByText(text).first()).toBeVisible();

/**
 * The default is evaluated at each call, so a test that passes no account gets a fresh call of
 * `ownShop`.
 */
async function openSearch(page: Page, account = ownShop('pomarim')) {
  await reachShop(page, account, /Pomarim Palmeiras/);
  await press(page, 'Buscar produtos');
  return account;
}

async function searchFor(page: Page, term: string) {
  await field(page).fill(term);
  await field(page).press('Enter');
}

test('the keyboard alone finds rice, narrows it by price, and finds the word again after a restart', async ({
  page,
}) => {
  await openSearch(page);
  // Typing goes to whatever has the focus, so the test must wait for the field first.
  await expect(field(page)).toBeFocused();
  // The space at the end must not reach the heading, which shows "arroz" without it.
  await page.keyboard.type('arroz ');
  await page.keyboard.press('Enter');
  await count(page, '11 Resultados para "arroz"');

  await page.getByRole('button', { name: 'Filtros' }).focus();
  await page.keyboard.press('Enter');
  await page.getByRole('slider', { name: 'Preços: até' }).focus();
  // Three key presses lower the upper price limit, which takes the list from 11 results to 7.
  await page.keyboard.press('PageDown');
  for (let step = 0; step < 2; step++) await page.keyboard.press('ArrowLeft');
  await page.getByRole('button', { name: 'Aplicar' }).focus();
  await page.keyboard.press('Enter');
  await count(page, '7 Resultados');
  await expect(page.getByTestId('filterBadge')).toBeVisible();

  await page.waitForTimeout(1100); // the app saves its state once a second
  await page.reload();
  await press(page, 'Buscar produtos');
  await page.keyboard.press('Tab');
  const recent = page.getByRole('button', { name: 'arroz', exact: true });
  // Presses Tab at most four more times and stops as soon as the recent word has the focus. If it
  // is never reached, Enter acts on something else and the count below fails.
  for (let stop = 0; stop < 4 && !(await recent.evaluate((row) => row === document.activeElement)); stop++)
    await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await count(page, '11 Resultados para "arroz"');
});

/** Scrolls to the last of `parts` again and again, until the text appears. */
const scrollTo = (page: Page, text: string, parts: Locator) =>
  expect(async () => {
    // `last()` is looked up anew in each try, so it moves on as the list grows. The short wait
    // below keeps the scrolling going.
    await parts.last().scrollIntoViewIfNeeded();
    await expect(page.getByText(text)).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [50] });

test('the whole shop comes in eleven pages, before and after a filter', async ({ page }) => {
  const account = ownShop('pomarim');
  await reachShop(page, account, /Pomarim Palmeiras/);
  const seeMore = page.getByRole('link', { name: 'Ver mais' });
  await scrollTo(page, 'Toda a loja', seeMore);
  await seeMore.last().click();
  // Returns the page numbers that were requested for this account since the test began, in the
  // order of the recorded requests. A page that is loaded twice or skipped therefore shows up in
  // the comparison.
  const readAll = async () => {
    await count(page, '300 Resultados');
    await scrollTo(page, 'Mistura de sementes para pássaros', page.getByTestId(/^productItem/));
    await page.waitForTimeout(500); // time in which a superfluous request would be sent
    const requests = await control(page, 'requests', { account, operation: 'ProductsList' });
    return requests.map(({ variables }: { variables: { page: number } }) => variables.page);
  };
  // The numbers 1 to 11, because the index starts at 0.
  const all = Array.from({ length: 11 }, (_, index) => index + 1);
  expect(await readAll()).toEqual(all);

  for (const name of ['Filtros', 'Estância', 'Aplicar']) await press(page, name);
  await count(page, '9 Resultados');
  for (const name of ['Filtros', 'Limpar']) await press(page, name);
  // The record still holds the first reading: 11 pages, then a single page for the 9 filtered
  // results, then 11 pages again, which makes 23 requests.
  expect(await readAll()).toEqual([...all, 1, ...all]);
});

test('a long list keeps its position when the customer comes back from a product', async ({ page }) => {
  await openSearch(page);
  await searchFor(page, 'de');
  await count(page, /Resultados para "de"/);
  const gloves = 'Luva de borracha tamanho M';
  // The product must lie far enough down that its place is lost if the list starts again from the
  // top.
  await scrollTo(page, gloves, page.getByTestId(/^productItem/));
  await page.getByText(gloves).click();
  await page.getByTestId('backButton').last().click();
  await expect(page.getByText(gloves)).toBeInViewport();
});

test('a guest logs in at the search results, and the quantities there stay right', async ({ page }) => {
  await openSearch(page);
  await searchFor(page, 'feijão');
  const card = page.getByRole('link', { name: /^Feijão-preto/ }).first();
  const plus = card.getByRole('button', { name: 'Aumentar a quantidade' });
  // The guest's tap leads to the login and isn't counted: two taps afterwards must give 2, not 3.
  await plus.click();
  await press(page, 'Confirmar');
  await identify(page, 'maria@exemplo.com.br');
  await count(page, /Resultados para "feijão"/);
  for (let tap = 0; tap < 2; tap++) await plus.click();
  const quantity = card.getByTestId('Quantidade no carrinho');
  await expect(quantity).toHaveText('2');

  await card.getByText(/^Feijão-preto/).click();
  // The third unit is added on the product's own page, so the card in the results has to take over
  // a change made elsewhere.
  await page.getByRole('button', { name: 'Aumentar a quantidade' }).first().click();
  await page.getByTestId('backButton').last().click();
  await expect(quantity).toHaveText('3');
  // Filtering builds the list again, and the card must still show 3, the same as the cart.
  await press(page, 'Filtros');
  await press(page, /^Boa Colheita$/);
  await press(page, 'Aplicar');
  await expect(quantity).toHaveText('3');
  await expect(page.getByRole('link', { name: /^Carrinho/ })).toHaveText(/3 itens/);
});

/** The second click comes 300 ms after the first by the browser's clock, however slow the machine is. */
async function doubleClick(page: Page, x: number, y: number) {
  const browser = await page.context().newCDPSession(page);
  const now = Date.now() / 1000;
  for (const clickCount of [1, 2])
    for (const type of ['mousePressed', 'mouseReleased'] as const) {
      // The protocol takes seconds: the first click is dated `now - 0.3` and the second `now`.
      // Sending them in real time would make the gap depend on the machine.
      const timestamp = now + (clickCount - 2) * 0.3;
      await browser.send('Input.dispatchMouseEvent', { type, x, y, button: 'left', clickCount, timestamp });
    }
}

test('a spoken word is searched for; a refused microphone is explained', async ({ page }) => {
  await page.addInitScript(() => {
    // The test starts listening three times: the counter goes 2, 1, 0, so the first two starts are
    // refused and the third is understood.
    let refusals = 2;
    /** Imitates speech recognition: refuses the first times, then understands "Pão Francês". */
    class Recognition extends EventTarget {
      start() {
        this.dispatchEvent(new Event('start'));
        if (refusals-- > 0) {
          const refuse = () =>
            this.dispatchEvent(Object.assign(new Event('error'), { error: 'not-allowed' }));
          setTimeout(refuse, 100); // the sheet that says "listening" is open by then
        } else {
          // A real result is a list of alternatives that also carries `isFinal`, hence an array
          // with an added property.
          const heard = Object.assign([{ transcript: 'Pão Francês', confidence: 1 }], { isFinal: true });
          this.dispatchEvent(Object.assign(new Event('result'), { results: [heard], resultIndex: 0 }));
        }
      }
      abort() {}
    }
    // An init script runs before the page's own scripts, so the app finds this class when it looks
    // for speech recognition. It must be registered before `openSearch` loads the page.
    Object.assign(window, { webkitSpeechRecognition: Recognition });
  });
  await openSearch(page);
  await press(page, 'Buscar por voz');
  await expect(page.getByRole('dialog', { name: 'Microfone desativado' })).toBeFocused();
  await expect(page.getByRole('button', { name: 'Ativar' })).toHaveCount(0);
  await press(page, 'Cancelar');
  await expect(page.getByRole('button', { name: 'Buscar por voz' })).toBeFocused();

  await searchFor(page, 'mel');
  await count(page, 'Resultados para "mel"');
  const box = (await field(page).boundingBox())!;
  // A point 80 pixels from the right edge at half the height, where the field's buttons appear
  // once it is being edited.
  const place = [box.x + box.width - 80, box.y + box.height / 2] as const;
  await page.touchscreen.tap(...place);
  await expect(field(page)).toBeFocused();
  // The tap may only focus the field: had it also reached a button that appeared under it, the
  // word could be gone.
  await expect(field(page)).toHaveValue('mel');
  await field(page).press('Enter');
  await doubleClick(page, ...place); // the field's buttons come under the second click
  await expect(field(page)).toBeFocused();
  await expect(field(page)).toHaveValue('mel');
  // Cancelling the voice search must bring back the last searched word, although the field was
  // emptied before.
  await field(page).fill('');
  await press(page, 'Buscar por voz');
  await page.getByRole('dialog').getByRole('button', { name: 'Cancelar' }).click();
  await count(page, 'Resultados para "mel"');
  await expect(field(page)).toHaveValue('mel');
  await expect(field(page)).toBeFocused();

  await field(page).fill('');
  await press(page, 'Buscar por voz');
  await expect(page.getByText('"Pão Francês"')).toBeVisible();
  // The sheet shows the words as they were heard, while the search uses them in lower case.
  await count(page, 'para "pão francês"');
});
