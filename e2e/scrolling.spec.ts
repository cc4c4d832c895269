import { expect, test, type CDPSession, type Page } from '@playwright/test';

/** Of the page's own thread: what else keeps this machine busy doesn't count. */
async function secondsOfWork(browser: CDPSession) {
  const { metrics } = await browser.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration')!.value;
}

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
  test(`${what} keeps up with the finger on a phone four times slower`, async ({ page }) => {
    await page.goto('/kit/lists');
    const parts = findScroller(page).first().getByTestId(part);
    const first = await parts.first().textContent();
    await parts.first().scrollIntoViewIfNeeded();
    const box = (await parts.first().boundingBox())!;
    const finger = { x: box.x + box.width / 2, y: box.y + box.height / 2 };

    const browser = await page.context().newCDPSession(page);
    await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await browser.send('Performance.enable', { timeDomain: 'threadTicks' });
    const [workBefore, start] = [await secondsOfWork(browser), Date.now()];
    await browser.send('Input.synthesizeScrollGesture', {
      ...finger,
      ...way,
      speed: 800,
      gestureSourceType: 'mouse',
    });
    const work = (await secondsOfWork(browser)) - workBefore;

    // a thread that is busy for longer has no time left for some of the frames
    expect(work).toBeLessThan((0.8 * (Date.now() - start)) / 1000);
    expect(await parts.count()).toBeLessThan(mostParts);
    await expect(parts.filter({ hasText: first! })).toHaveCount(0);
    await expect
      .poll(() =>
        page.evaluate(
          ({ x, y }) =>
            document.elementFromPoint(x, y)?.closest('[data-testid]')?.getAttribute('data-testid'),
          finger,
        ),
      )
      .toBe(part);
  });
}
