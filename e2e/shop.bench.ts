/*
 * Measures how smoothly the shop scrolls and how soon a tap shows, and prints the figures instead
 * of comparing them with limits. `scrollToEnd` and `nextChange` are handed to `page.evaluate` and
 * run in the browser, so they can't use anything from outside their own bodies. The measuring
 * functions combine their results with `workOf`, whose value keeps growing and is therefore read
 * before and after.
 */
import { test, type CDPSession, type Page } from '@playwright/test';
import { logIn, ownShop, reachShop, swipe } from './customer';
import { slowDown, workOf } from './slowPhone';

/**
 * An even number, so that the alternating taps end at the quantity they began with.
 */
const taps = 20;

/** Runs in the page. Scrolls the longest list to its end as fast as a thumb does, and times each frame. */
async function scrollToEnd() {
  // Of the elements that can scroll vertically, the one with the tallest content comes first.
  const list = [...document.querySelectorAll('*')]
    .filter((element) => /auto|scroll/.test(getComputedStyle(element).overflowY))
    .toSorted((one, other) => other.scrollHeight - one.scrollHeight)[0];
  const frames: number[] = [];
  let last = await new Promise<number>(requestAnimationFrame);
  // at the end, a list has two seconds (120 frames) to load its next page
  for (let waits = 0; waits < 120; waits++) {
    const end = list.scrollHeight - list.clientHeight;
    // Restarts the countdown while there is something left to scroll, also after a new page has
    // made the list longer. The pixel of tolerance allows for fractional positions.
    if (list.scrollTop < end - 1) waits = 0;
    // 40 pixels a frame are 2400 pixels a second at 60 frames a second.
    list.scrollTop = Math.min(end, list.scrollTop + 40);
    const now = await new Promise<number>(requestAnimationFrame);
    frames.push(now - last);
    last = now;
  }
  // Cuts off the last 120 frames, in which the list stood at its end. A list that can't scroll
  // gives an empty array.
  return frames.slice(0, -120);
}

/** Runs in the page. Measures the frames and milliseconds from the next tap until the quantity changes. */
const nextChange = () =>
  new Promise<{ frames: number; time: number }>((resolve) => {
    const numbers = () =>
      [...document.querySelectorAll('[data-testid="Quantidade no carrinho"]')]
        .map((n) => n.textContent)
        .join();
    const onTap = ({ timeStamp }: Event) => {
      const before = numbers();
      const look = (frames: number) => {
        // Counts from 1 in the first frame after the tap: a number that has changed by then gives
        // `frames: 1`, one that changes a frame later gives 2.
        if (numbers() === before) return requestAnimationFrame(() => look(frames + 1));
        const { port1, port2 } = new MessageChannel(); // runs after the frame has been painted
        port1.onmessage = () => resolve({ frames, time: performance.now() - timeStamp });
        port2.postMessage(null);
      };
      requestAnimationFrame(() => look(1));
    };
    // Capturing at the document comes before the handlers of the button, so `before` still holds
    // the old quantity.
    document.addEventListener('click', onTap, { capture: true, once: true });
  });

/** Increases and decreases the quantity of a screen's first product. */
async function measureTaps(page: Page, screen: string) {
  const changes = [];
  for (let tap = 0; tap < taps; tap++) {
    // Not awaited yet: the promise is only fulfilled after a tap, so waiting here would block the
    // click below.
    const change = page.evaluate(nextChange);
    const name = tap % 2 ? 'Diminuir a quantidade' : 'Aumentar a quantidade';
    await page.getByRole('button', { name }).first().click();
    changes.push(await change);
  }
  // Sorted by size, so that index 10 of the 20 times gives the median, which a single slow tap
  // hardly moves.
  const times = changes.map(({ time }) => Math.round(time)).toSorted((one, other) => one - other);
  const atOnce = changes.filter(({ frames }) => frames === 1).length;
  console.log(
    `${screen}: ${times[taps / 2]} ms from tap to changed number, ${atOnce} of ${taps} in the next frame`,
  );
}

async function measureScrolling(page: Page, browser: CDPSession, screen: string) {
  await page.mouse.move(1, 1); // moves the mouse away from the cards, because phones have none
  const before = await workOf(browser);
  const frames = await page.evaluate(scrollToEnd);
  const work = (await workOf(browser)) - before;
  // A frame takes about 17 ms at 60 a second and 33 ms if one is missed; 25 lies between the two.
  const late = frames.filter((time) => time > 25).length;
  console.log(
    `${screen} scrolled to its end: ${late} of ${frames.length} frames late, ${Math.round(work / frames.length)} ms of work for each`,
  );
}

test('the shop on a processor slowed four times', async ({ page }) => {
  test.setTimeout(180_000);
  await reachShop(page, ownShop('pomarim'));
  await logIn(page, 'maria@exemplo.com.br');
  await page.waitForLoadState('networkidle');
  // Slowed down only now, so that loading and login run at full speed and stay out of the
  // measurements.
  const browser = await slowDown(page);
  await measureScrolling(page, browser, 'home');

  // This extra tap puts the product into the cart. The measured taps go one up and one down, so it
  // is still there when the cart is measured.
  await page.getByRole('button', { name: 'Aumentar a quantidade' }).first().click();
  await measureTaps(page, 'home');
  await page.getByRole('link', { name: 'Ver mais' }).last().click();
  await page.getByText(/Resultados/).waitFor();
  await measureScrolling(page, browser, 'whole shop');
  await page.getByTestId('backButton').last().click();
  await page.getByText('Morango bandeja').first().click();
  await page.getByText('Subtotal').waitFor();
  await measureTaps(page, 'details');
  await page.getByTestId('backButton').click();
  await page.getByRole('link', { name: /^Carrinho/ }).click();
  await measureTaps(page, 'cart');
});

test('long lists on a processor slowed four times', async ({ page }) => {
  await page.goto('/kit/lists');
  const browser = await slowDown(page);
  for (const [list, part, way] of [
    ['list of 500 stores', 'store', { yDistance: -4000 }],
    ['strip of 40 products', 'product', { xDistance: -4000 }],
  ] as const) {
    // Both starting values are taken right before the swipe, so that work and elapsed time cover
    // the same stretch.
    const [before, start] = [await workOf(browser), Date.now()];
    await swipe(page, page.getByTestId(part), way);
    const work = (await workOf(browser)) - before;
    console.log(`${list}: ${Math.round(work)} ms of work in ${Date.now() - start} ms of scrolling`);
  }
});
