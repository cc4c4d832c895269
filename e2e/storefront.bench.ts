import { test, type Page } from '@playwright/test';
import { slowDown, workOf } from './slowPhone';

const { STOREFRONT_PORT = '8182' } = process.env;
const home = `http://localhost:${STOREFRONT_PORT}/pomarim-estacao`;

/** A slow mobile network: 150 ms to the server, 1.6 Mbit/s from it. */
const slowNetwork = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 };

/** Runs in the page before its own scripts. */
function watch() {
  const seen = { task: 0, shift: 0, awake: 0 };
  Object.assign(window, { seen });
  document.addEventListener('awake', () => (seen.awake = performance.now()));
  new PerformanceObserver((list) => {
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
  return {
    ...seen,
    paint: performance.getEntriesByName('first-contentful-paint')[0].startTime,
    size: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1024,
  };
}

async function measure(page: Page) {
  await page.goto(home); // makes the server render the page and keep it
  const browser = await slowDown(page);
  await browser.send('Network.enable');
  await browser.send('Network.setCacheDisabled', { cacheDisabled: true });
  await browser.send('Network.emulateNetworkConditions', slowNetwork);
  await page.addInitScript(watch);
  await page.goto(home);
  await page.waitForTimeout(9000);
  return { ...(await page.evaluate(read)), work: await workOf(browser) };
}

for (const [name, width, height] of [
  ['phone', 390, 844],
  ['desktop', 1280, 900],
] as const) {
  test(`the storefront's home on a slow ${name}`, async ({ page }) => {
    await page.setViewportSize({ width, height });
    const { paint, size, awake, task, shift, work } = await measure(page);
    console.log(
      `storefront, slow ${name}: first paint after ${Math.round(paint)} ms, ${Math.round(size)} KB of JavaScript, ` +
        `a press first works after ${Math.round(awake)} ms, ` +
        `last long task after ${Math.round(task)} ms, ${Math.round(work)} ms of work, layout shift ${shift.toFixed(3)}`,
    );
  });
}
