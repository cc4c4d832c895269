/*
 * Checks the first moments of the app and the storefront: without scripts, without a gateway, with
 * broken storage and in older browsers. Faults are put in place before the page opens, by routes,
 * a context option or an init script, because the app would otherwise start undisturbed. The tests
 * then wait for the first screen, or for what stands in for it.
 */
import { expect, test } from '@playwright/test';
import { gateway, open } from './customer';

/**
 * The default applies only if the variable isn't set at all.
 */
const { STOREFRONT_PORT = '8182' } = process.env;

test('a store’s page has its products and prices before any script runs', async ({ browser }) => {
  // Scripts can be switched off only for a whole context, so this test makes its own instead of
  // using the `page` fixture.
  const page = await (await browser.newContext({ javaScriptEnabled: false })).newPage();
  await page.goto(`http://azulao.localhost:${STOREFRONT_PORT}/azulao-batel`);
  await expect(page.getByText('Ofertas da semana')).toBeVisible();
  await expect(page.getByText(/^R\$\s\d/).first()).toBeVisible();
});

for (const [account, title, button, colour] of [
  ['pomarim', 'A feira vai até você', 'Próximo', 'rgb(11, 107, 67)'],
  ['azulao', 'A feira vai até você', 'Próximo', 'rgb(23, 73, 160)'],
  ['girassol', 'Ofertas só para você', 'Próximo', 'rgb(255, 210, 31)'],
  ['fechado', 'Sistema temporariamente indisponível', null, null],
] as const) {
  test(`${account} starts on its own first screen, in its own colours`, async ({ page }) => {
    await open(page, account);
    await expect(page.getByText(title)).toBeInViewport();
    // The closed shop has no button, so only its message is checked.
    if (button)
      await expect(page.getByRole('button', { name: button })).toHaveCSS('background-color', colour);
  });
}

test('an app that starts without its gateway recovers by itself', async ({ page }) => {
  // The clock must be replaced before the app starts, or its timers would run in real time.
  await page.clock.install();
  await page.route(`${gateway}/**`, (route) => route.abort());
  await open(page, 'pomarim');
  // Returns a function for `poll`, and each call moves the clock on by two seconds. Waiting times
  // between the app's attempts thus pass quickly.
  const isThere = (text: string) => async () => {
    await page.clock.fastForward(2000);
    return page.getByText(text).isVisible();
  };
  await expect.poll(isThere('Um erro inesperado aconteceu')).toBe(true);
  // The page isn't reloaded, so the app has to try again on its own.
  await page.unroute(`${gateway}/**`);
  await expect.poll(isThere('A feira vai até você')).toBe(true);
});

test('the splash screen shows before any script has loaded, and disappears with the first screen', async ({
  page,
}) => {
  await page.route('**/*.js', () => {}); // no script arrives before `unroute`
  const splash = () => page.evaluate(() => getComputedStyle(document.body, '::after').backgroundImage);

  // The load event would wait for the scripts that are being held back, so the test goes on as
  // soon as the answer begins.
  await page.goto('/', { waitUntil: 'commit' });
  await expect.poll(splash).toContain('svg');
  await page.unroute('**/*.js');
  await expect(page.getByRole('heading').first()).toBeVisible();
  await expect.poll(splash).toBe('none');
  // as long as there is one, Safari keeps the invisible splash screen over the app
  const animations = () =>
    document
      .getAnimations()
      .filter(({ effect }) => effect instanceof KeyframeEffect && effect.target === document.body).length;
  await expect.poll(() => page.evaluate(animations)).toBe(0);
});

test('the first scripts of the app and the storefront can be read by Safari before 16.4', async ({
  page,
}) => {
  for (const address of ['/', `http://localhost:${STOREFRONT_PORT}/pomarim-lago`]) {
    await page.goto(address);
    // Scripts written into the page have an empty `src` and are left out.
    const sources = await page.evaluate(() => [...document.scripts].map(({ src }) => src).filter(Boolean));
    // With an empty list the loop below would check nothing and still pass.
    expect(sources).not.toEqual([]);
    for (const source of sources) {
      const script = await (await page.request.get(source)).text();
      // Finds `(?<=` and `(?<!` but not named groups such as `(?<year>`. The characters around the
      // match show in the failure where it is.
      expect(script.match(/.{40}\(\?<[=!].{20}/), 'a lookbehind').toBeNull();
    }
  }
});

for (const [what, failure] of [
  [
    'can’t read its own files',
    () => {
      // Replacing the method on the prototype affects `localStorage` and `sessionStorage` alike.
      Storage.prototype.getItem = () => {
        throw new Error('corrupt');
      };
    },
  ],
  ['never opens its database', () => void (IDBFactory.prototype.open = () => ({}) as IDBOpenDBRequest)],
] as const) {
  test(`a browser that ${what} shows the app all the same`, async ({ page }) => {
    // The function is sent to the browser as text and runs before the app's scripts, so it can't
    // refer to anything in this module.
    await page.addInitScript(failure);
    await open(page, 'pomarim');
    await expect(page.getByText('A feira vai até você')).toBeInViewport();
  });
}
