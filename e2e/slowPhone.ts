import type { CDPSession, Page } from '@playwright/test';

/** A phone whose processor is four times slower than this one. */
export async function slowDown(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await browser.send('Performance.enable', { timeDomain: 'threadTicks' });
  return browser;
}

/** Milliseconds of the page's own thread: what else keeps this machine busy doesn't count. */
export async function workOf(browser: CDPSession) {
  const { metrics } = await browser.send('Performance.getMetrics');
  return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
}
