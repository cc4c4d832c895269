import { randomUUID } from 'node:crypto';
import { expect, type Locator, type Page } from '@playwright/test';

const { APP_PORT = '8181', GATEWAY_PORT = '4100', STOREFRONT_PORT = '8182' } = process.env;

export const gateway = `http://localhost:${GATEWAY_PORT}`;

/** Names a new copy of a sample retailer, with its own customers and carts. */
export const ownShop = (retailer: string) => `${retailer}-${randomUUID().slice(0, 8)}`;

/** The address of a page of the storefront. */
export const shop = (account: string, path = '') => `http://${account}.localhost:${STOREFRONT_PORT}/${path}`;

export const open = (page: Page, account: string) => page.goto(`http://${account}.localhost:${APP_PORT}/`);

/** Calls one of the gateway's control functions: they change its behaviour, or list what it has received. */
export async function control(page: Page, what: string, data: object) {
  const response = await page.request.post(`${gateway}/control/${what}`, { data });
  await expect(response).toBeOK();
  return response.json();
}

/** A button that is no longer busy. A busy one ignores presses. */
const ready = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).and(page.locator(':not([aria-busy=true])'));

/**
 * How many milliseconds customers take to look at what has come under the mouse. A press at once would do nothing,
 * because it would be taken for the second half of a double press.
 */
const timeToLook = 1200;

const lastPresses = new WeakMap<Page, { name: string; time: number }>();

/** Presses a button with the mouse, at the pace of a customer who looks before pressing another one. */
export async function press(page: Page, name: string | RegExp) {
  const last = lastPresses.get(page);
  const wait = last && last.name !== String(name) ? last.time + timeToLook - Date.now() : 0;
  if (wait > 0) await page.waitForTimeout(wait);
  await ready(page, name).click();
  lastPresses.set(page, { name: String(name), time: Date.now() });
}

/** Presses buttons by key, one after the other. The mouse would have to wait before it presses again at the same place. */
export async function enter(page: Page, names: readonly (string | RegExp)[]) {
  for (const name of names) await ready(page, name).press('Enter');
}

/** For presses without `press`, where something else has come under the mouse. */
export const look = (page: Page) => page.waitForTimeout(timeToLook);

/** Scrolls a list by its first part, as fast as a thumb does, and returns the mouse's place. */
export async function swipe(page: Page, parts: Locator, way: { xDistance: number } | { yDistance: number }) {
  await parts.first().scrollIntoViewIfNeeded();
  const box = (await parts.first().boundingBox())!;
  const place = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  const browser = await page.context().newCDPSession(page);
  await browser.send('Input.synthesizeScrollGesture', {
    ...place,
    ...way,
    speed: 800,
    gestureSourceType: 'mouse',
  });
  return place;
}

export const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name, selected: true });

/** The buttons from the last slide of the first start to a store or unit. */
const steps: Record<string, (string | RegExp)[]> = {
  pomarim: ['Ver ofertas da loja física', /São Paulo/, /Valinhos/, /Pomarim Ipês/],
  azulao: ['Finalizar tutorial', 'Retirar na loja', 'Lista de lojas', /Paraná/, /Curitiba/, /Azulão Batel/],
  girassol: ['Finalizar tutorial', /Goiás/, /Goiânia/, /Girassol Bueno/],
};

export async function reachHome(page: Page, account: string) {
  await open(page, account);
  await enter(page, ['Pular tutorial', ...steps[account.split('-')[0]]]);
  await expect(tab(page, /Loja|Clube/)).toBeVisible();
}

/** Goes through the first start to the shop, and chooses to pick up orders at a store. */
export async function reachShop(page: Page, account: string, store = /Pomarim Estação/) {
  await open(page, account);
  await enter(page, ['Pular tutorial', 'Comprar online', 'Retirar na loja', /São Paulo/, /Campinas/, store]);
  await expect(tab(page, 'Loja')).toBeVisible();
}

export const openMenu = (page: Page) => page.getByRole('tab', { name: 'Mais' }).click();

/** Logs in with the forms of the app or the storefront, starting at the first one. */
export async function identify(page: Page, email: string) {
  await page.getByTestId('loginInputUsernameForm').fill(email);
  await page.keyboard.press('Enter');
  await page.getByTestId('loginInputPasswordForm').fill('feira123');
  await page.keyboard.press('Enter');
}

export async function logIn(page: Page, email: string) {
  await openMenu(page);
  await press(page, 'Entrar');
  await identify(page, email);
  await expect(tab(page, /Loja|Clube/)).toBeVisible();
}
