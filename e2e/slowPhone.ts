import type { CDPSession, Page } from '@playwright/test';

/** Slows the browser down to a quarter of this computer's speed. */
export async function slowDown(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await browser.send('Performance.enable', { timeDomain: 'threadTicks' });
  return browser;
}

/** How many milliseconds the page's own thread has worked. Other programs on this computer don't count. */
export async function workOf(browser: CDPSession) {
  const { metrics } = await browser.send('Performance.getMetrics');
  return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
}
