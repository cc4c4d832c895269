/*
 * Plays the first start of the app up to the shop or the club, by several ways: delivery, pick-up,
 * a search for an address, the keyboard, and a choice between flags. Some tests first order
 * failures or a changed retailer from the gateway. This has to happen before the app is opened,
 * because the app asks for these data as it starts.
 */
import { expect, test, type Page } from '@playwright/test';
import { control, enter, look, open, press, tab } from './customer';

/**
 * Goes from the first slide to a confirmed address. It suits only postal codes of Campinas, since
 * it expects that city.
 */
async function deliverTo(page: Page, postalCode: string) {
  await press(page, 'Pular tutorial');
  await press(page, 'Comprar online');
  await press(page, 'Receber em casa');
  await page.getByLabel('Informe o CEP').fill(postalCode);
  // The city is filled in from the postal code. Waiting for it keeps the answer from arriving
  // while the number is being typed.
  await expect(page.getByLabel('Informe a cidade')).toHaveValue('Campinas, SP');
  await page.getByLabel('Informe o número').fill('12');
  await press(page, 'Salvar o endereço');
  await press(page, 'Confirmar endereço');
}

test('a new customer is shown the app, gives an address, and shops at the store that serves it', async ({
  page,
}) => {
  await open(page, 'pomarim');
  for (const title of ['A feira vai até você', 'Ou passe e retire', 'Ofertas só para você']) {
    await expect(page.getByRole('heading', { name: title })).toBeInViewport();
    await press(page, 'Próximo');
  }
  const buyOnline = page.getByRole('button', { name: 'Comprar online' });
  await expect(buyOnline).toBeInViewport();
  // if something outside the window got the focus, the whole app would shift sideways
  const pageWidth = await page.evaluate(() => document.documentElement.scrollWidth);
  expect(pageWidth).toBe(page.viewportSize()?.width);

  // The next click doesn't go through `press`, so the pause after the last "Próximo" has to be
  // made here.
  await look(page);
  await buyOnline.click();
  await press(page, 'Voltar');
  await expect(buyOnline).toBeInViewport();
  // The first start isn't finished yet, so it begins again with the slides, where `deliverTo`
  // needs to start.
  await page.reload();

  await deliverTo(page, '13101200');
  await expect(tab(page, 'Loja')).toBeVisible();

  // Now that a store is found, a reload must lead straight to the shop.
  await page.reload();
  await expect(tab(page, 'Loja')).toBeVisible();
});

test('an address that nobody serves leads to the stores for picking up', async ({ page }) => {
  await open(page, 'pomarim');
  await deliverTo(page, '13084012');
  await expect(page.getByText('não entregamos na área do seu endereço')).toBeVisible();
  await press(page, 'Selecione uma loja para retirada');
  await enter(page, [/Minas Gerais/, /Pomarim Mantiqueira/]);
  await expect(tab(page, 'Loja')).toBeVisible();
});

test('an address is found by its words, even if the library for maps is lost at first', async ({ page }) => {
  const asked: string[] = [];
  await page.route('**/maps/api/js?*', (route) => {
    asked.push(new URL(route.request().url()).search);
    // The request is noted before it is counted: the first one makes the length 1 and is aborted,
    // the second makes it 2 and goes through.
    return asked.length > 1 ? route.continue() : route.abort();
  });
  await open(page, 'azulao');
  for (const step of ['Pular tutorial', 'Finalizar tutorial', 'Receber em casa']) await press(page, step);
  const field = page.getByRole('searchbox');
  await field.fill('Avenida do Batel');
  await expect(page.getByText('O termo ou endereço pesquisado não foi encontrado.')).toBeVisible();
  // Another search is what makes the app load the library again.
  await field.fill('Avenida do Batel, 1868');
  await press(page, /Avenida do Batel, 1868/);
  await expect(page.getByLabel('Informe a rua ou avenida')).toHaveValue('Avenida do Batel');
  await expect(page.getByLabel('Informe a cidade')).toHaveValue('Curitiba');
  // Exactly two requests: the lost one and its repetition, and none after the library has arrived.
  expect(asked).toEqual(Array(2).fill('?key=sample-key&language=pt-BR&libraries=places'));
});

test.describe('in the middle of Curitiba', () => {
  test.use({ geolocation: { latitude: -25.4434, longitude: -49.2912 }, permissions: ['geolocation'] });

  test('the keyboard alone leads to the nearest store', async ({ page }) => {
    // Presses Tab until the button has the focus, 12 times at most, and then Enter. A button that
    // the keyboard can't reach fails the check of the focus instead of looping forever.
    const go = async (name: string | RegExp) => {
      const target = page.getByRole('button', { name }).first();
      // Waits for the new screen, as Tab would otherwise still move through the old one.
      await expect(target).toBeInViewport();
      for (let presses = 0; presses < 12; presses += 1) {
        await page.keyboard.press('Tab');
        if (await target.evaluate((node) => node === document.activeElement)) break;
      }
      await expect(target).toBeFocused();
      await page.keyboard.press('Enter');
    };
    await open(page, 'azulao');
    await go('Pular tutorial');
    await go('Finalizar tutorial');
    await go('Retirar na loja');
    await go('Lista de lojas');
    await go(/Paraná, 4 lojas/);
    await go(/Curitiba, 3 lojas/);
    // The list must hold exactly these three stores, the nearest first. The `s` flag lets the dot
    // match line breaks between distance and name.
    await expect(page.getByRole('button', { name: /Azulão/ })).toHaveText([
      /^100\s*m.*Batel/s,
      /^3\s*km.*Portão/s,
      /^5\s*km.*Juvevê/s,
    ]);
    await go(/Azulão Batel, 100 m/);
    await expect(tab(page, 'Loja')).toBeVisible();
  });
});

// Each case has an account name of its own, so the changed retailer doesn't affect the tests that
// use plain "pomarim". The last entry is the heading of the next question, or null where a single
// store leaves nothing to ask.
for (const [account, what, changes, next] of [
  ['pomarim-delivers', 'delivers', { company: { hasStoresWithPickUp: false } }, 'Endereço'],
  [
    'pomarim-picksup',
    'lets customers pick up',
    { company: { hasStoresWithDelivery: false } },
    'Escolha o estado',
  ],
  [
    'pomarim-one',
    'has one store to pick up at',
    { company: { hasStoresWithDelivery: false }, storeCount: 1 },
    null,
  ],
] as const) {
  test(`a retailer that only ${what} asks nothing else`, async ({ page }) => {
    await control(page, 'change', { account, ...changes });
    await open(page, account);
    await press(page, 'Pular tutorial');
    await press(page, 'Comprar online');
    await expect(next ? page.getByRole('heading', { name: next }) : tab(page, 'Loja')).toBeVisible();
  });
}

test('each flag of a club colours the app', async ({ page }) => {
  const header = page.getByRole('heading', { name: 'Escolha a rede' });
  // Finds the colour seen behind the heading: of the elements stacked at its left edge, 4 pixels
  // below the top of the window, it takes the uppermost one that isn't transparent.
  const colour = () =>
    header.evaluate((node) => {
      const isPainted = (one: Element) => getComputedStyle(one).backgroundColor !== 'rgba(0, 0, 0, 0)';
      const behind = document.elementsFromPoint(node.getBoundingClientRect().x, 4).find(isPainted);
      return behind && getComputedStyle(behind).backgroundColor;
    });
  await open(page, 'tresbandeiras');
  await press(page, 'Pular tutorial');
  await press(page, 'Finalizar tutorial');
  for (const [flag, background] of [
    ['Hiper Bandeira', 'rgb(107, 44, 145)'],
    ['Bandeira Atacado', 'rgb(196, 58, 30)'],
    ['Bandeira do Bairro', 'rgb(0, 114, 122)'],
  ]) {
    await page.getByRole('radio', { name: flag }).click();
    // Polls, because the colour may change a moment after the click.
    await expect.poll(colour).toBe(background);
  }
  await press(page, 'Continuar');
  await press(page, /Bahia/);
  await press(page, /Salvador/);
  await press(page, /Bandeira do Bairro Pituba/);
  await expect(tab(page, 'Clube')).toBeVisible();

  // The chosen flag and unit are remembered: the colour returns without a click, and "Continuar"
  // leads directly to the club.
  await page.reload();
  await expect.poll(colour).toBe('rgb(0, 114, 122)');
  await press(page, 'Continuar');
  await expect(tab(page, 'Clube')).toBeVisible();
});

test('with everything failing at first, a customer still arrives', async ({ page }) => {
  const account = 'pomarim-outage';
  const fail = (operation: string, times = 1) =>
    control(page, 'next', { account, operation, times, error: { message: 'Fora do ar' } });
  // The account name is fixed, so failures left over from an earlier run are cleared first.
  await control(page, 'reset', { account });
  await fail('Tutorial');
  await fail('Company');
  await fail('GetAllStores');
  await open(page, account);
  // No "Pular tutorial" here: without the slides the app begins at this choice.
  await press(page, 'Comprar online');
  await press(page, 'Retirar na loja');
  // Only one failure was ordered for the stores, so asking a second time succeeds.
  await press(page, 'Tentar novamente');
  await press(page, /São Paulo/);
  await press(page, /Vinhedo/);
  await press(page, /Pomarim Ponte Nova/);
  await expect(tab(page, 'Loja')).toBeVisible();
});

test('a double click chooses a state, and no city with it', async ({ page }) => {
  await open(page, 'pomarim');
  await enter(page, ['Pular tutorial', 'Ver ofertas da loja física']);
  // The list of cities replaces the states under the mouse, where the second click could choose
  // one. The heading proves that no city was chosen.
  await page.getByRole('button', { name: /São Paulo/ }).dblclick();
  await expect(page.getByRole('heading', { name: 'Escolha a cidade' })).toBeVisible();
});
