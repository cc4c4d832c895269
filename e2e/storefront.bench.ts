/*
 * Measures how soon pages of the storefront can be used on a slowed-down device and network, and
 * prints the figures without asserting a limit. measure injects watch ahead of the page's scripts,
 * opens the address, waits, and has read fetch what watch gathered in window.seen. Each test
 * prepares the server or the cart before its first call of measure, so that this preparation is
 * neither slowed down nor counted.
 */
import { test, type Page } from '@playwright/test';
import { identify, ownShop, shop } from './customer';
import { slowDown, workOf } from './slowPhone';

const { STOREFRONT_PORT = '8182' } = process.env;
const home = `http://localhost:${STOREFRONT_PORT}/pomarim-estacao`;

/** A slow mobile network: 150 ms to the server, 1.6 Mbit/s from it. */
const slowNetwork = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 };

/** Runs in the page before its own scripts. */
function watch() {
  const seen = { task: 0, shift: 0, awake: 0 };
  Object.assign(window, { seen });
  // The time counts from the start of the navigation and stays 0 if the event has not come before
  // read runs.
  document.addEventListener('awake', () => (seen.awake = performance.now()));
  new PerformanceObserver((list) => {
    // Keeps the end of the latest task: one that starts at 2000 ms and takes 300 leaves 2300.
    for (const { startTime, duration } of list.getEntries()) seen.task = startTime + duration;
  }).observe({ type: 'longtask', buffered: true });
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries() as (PerformanceEntry & { value: number })[])
      seen.shift += entry.value;
  }).observe({ type: 'layout-shift', buffered: true });
}

/** Runs in the page. */
function read() {
  const { seen } = window as unknown as { seen: Record<'task' | 'shift' | 'awake', number> };
  const resources = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
  const scripts = resources.filter(({ name }) => name.endsWith('.js'));
  // A page that has painted nothing by now makes this throw, as there is no entry to take
  // startTime from. encodedBodySize counts bytes before decompression, so the size is that of the
  // compressed scripts.
  return {
    ...seen,
    paint: performance.getEntriesByName('first-contentful-paint')[0].startTime,
    size: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1024,
  };
}

/** Measures a page on a slow device and network, without the browser's cache. */
async function measure(page: Page, address: string) {
  const browser = await slowDown(page);
  await browser.send('Network.enable');
  await browser.send('Network.setCacheDisabled', { cacheDisabled: true });
  // Throughput is given in bytes per second: 200,000 × 8 bits are the 1.6 Mbit/s.
  await browser.send('Network.emulateNetworkConditions', slowNetwork);
  // Each call for the same page adds watch once more. Every copy has its own object and observers,
  // and read finds the object of the last one, so nothing is counted twice.
  await page.addInitScript(watch);
  await page.goto(address);
  // The wait is fixed, so what happens later than 9 s after loading is missing from the figures.
  await page.waitForTimeout(9000);
  return { ...(await page.evaluate(read)), work: await workOf(browser) };
}

for (const [name, width, height] of [
  ['phone', 390, 844],
  ['desktop', 1280, 900],
] as const) {
  test(`the storefront's home on a slow ${name}`, async ({ page }) => {
    await page.setViewportSize({ width, height });
    await page.goto(home); // makes the server render the page and keep it
    const { paint, size, awake, task, shift, work } = await measure(page, home);
    console.log(
      `storefront, slow ${name}: first paint after ${Math.round(paint)} ms, ${Math.round(size)} KB of JavaScript, ` +
        `a press first works after ${Math.round(awake)} ms, ` +
        `last long task after ${Math.round(task)} ms, ${Math.round(work)} ms of work, layout shift ${shift.toFixed(3)}`,
    );
  });
}

test("a customer's own pages on a slow phone", async ({ page }) => {
  // The waits in measure alone take 10 × 9 s = 90 s.
  test.setTimeout(180_000);
  const account = ownShop('pomarim');
  const address = (path: string) => shop(account, `pomarim-palmeiras${path}`);
  await page.goto(address('/conta/login'));
  await identify(page, 'maria@exemplo.com.br');
  await page.waitForURL(/pomarim-palmeiras$/);
  const plus = page.getByRole('main').getByRole('button', { name: 'Aumentar a quantidade' });
  for (let place = 0; place < 5; place++) await plus.nth(place).click();
  await page.getByRole('link', { name: /^Carrinho: 5, R\$/ }).click();
  await page.getByRole('button', { name: 'Avançar' }).waitFor();
  for (const path of [
    '/checkout/carrinho',
    '/checkout/etapa-horario-entrega',
    '/checkout/etapa-pagamento',
    '/checkout/etapa-resumo',
    '/conta/pedidos',
    '/conta/pedido/48172',
    '/conta/dados-pessoais',
    '/conta/meus-enderecos',
    '/conta/cupom-verde',
    '/conta/listas',
  ]) {
    const { awake, shift } = await measure(page, address(path));
    console.log(
      `${path}: a press first works after ${Math.round(awake)} ms , layout shift ${shift.toFixed(3)}`,
    );
  }
});
