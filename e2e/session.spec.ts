/*
 * Follows a customer's session through login, reload, token renewal, logout and new terms. What is
 * left in the browser is read with `stored` and `keptEntries`, while `control` prepares the
 * server's side for one account. Since storage is written with a delay, the tests poll it before
 * they reload or open a second tab.
 */
import { expect, test, type Page } from '@playwright/test';
import { control, logIn, look, open, openMenu, ownShop, press, reachHome, tab } from './customer';

/**
 * The whole storage as one string, so that a name or a secret is found under whichever key it is
 * kept.
 */
const stored = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

/**
 * Counts the entries in the secure storage: two tokens and the customer's id. The browser takes a moment to encrypt
 * them.
 */
const keptEntries = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        // Without a version number, an existing database opens as it is, with no upgrade.
        const opening = indexedDB.open('secure-storage');
        opening.onsuccess = () => {
          const count = opening.result.transaction('entries').objectStore('entries').count();
          count.onsuccess = () => resolve(count.result);
        };
      }),
  );

test('a login lasts until the logout, leaks no secrets, and leaves nothing to the next customer', async ({
  page,
}) => {
  const account = ownShop('pomarim');
  const written: string[] = [];
  // Listens before the first page loads, so that messages from the start are searched for secrets
  // too.
  page.on('console', (message) => written.push(message.text()));
  await reachHome(page, account);
  await control(page, 'deliver', { account, email: 'maria@exemplo.com.br', title: 'Oi, Maria', body: '' });
  // The wait begins before the login, because an answer that arrives earlier would be missed.
  // Requests without a body give null, hence the empty string.
  const answer = page.waitForResponse((one) => /mutation Login/.test(one.request().postData() ?? ''));
  await logIn(page, 'maria@exemplo.com.br');
  const { accessToken, refreshToken } = (await (await answer).json()).data.login;

  // A reload before the entries are written could lose the session.
  await expect.poll(() => keptEntries(page)).toBe(3);

  await page.reload();
  await openMenu(page);
  await press(page, 'Notificações');
  await expect(page.getByText('Oi, Maria')).toBeVisible();
  // Waiting for the name proves that the customer's data has been saved, otherwise the search for
  // secrets might look at a storage that is still empty.
  await expect.poll(() => stored(page)).toContain('Maria Oliveira');
  const seen = written.join() + (await stored(page));
  for (const secret of ['feira123', accessToken, refreshToken.token]) expect(seen).not.toContain(secret);
  await press(page, 'Voltar');

  // With an error prepared for the logout, the customer presses "Sair" twice, and after that the
  // name must be gone from the storage.
  await control(page, 'next', { account, operation: 'Logout', error: { message: 'Agora não' } });
  await openMenu(page);
  await press(page, 'Sair');
  await openMenu(page);
  await press(page, 'Sair');
  await expect.poll(() => stored(page)).not.toContain('Maria Oliveira');

  // Another customer in the same browser must not see the message that was delivered to Maria.
  await logIn(page, 'compras@padariaipe.com.br');
  await openMenu(page);
  await press(page, 'Notificações');
  await expect(page.getByText('Nenhuma notificação por aqui.')).toBeVisible();
});

test('two tabs stay logged in even if each refresh token can only be used once', async ({
  page,
  context,
}) => {
  const account = ownShop('girassol');
  await control(page, 'change', { account, refreshTokensChange: true });
  await control(page, 'deliver', { account, email: 'maria@exemplo.com.br', title: 'Oi, Maria', body: '' });
  await reachHome(page, account);
  await logIn(page, 'maria@exemplo.com.br');
  await expect.poll(() => keptEntries(page)).toBe(3);
  // A page of the same context shares the storage, so the second tab is logged in without a login
  // of its own.
  const second = await context.newPage();
  await open(second, account);
  await expect(tab(second, 'Clube')).toBeVisible();

  await control(page, 'expireTokens', { account });
  // Both tabs find their tokens expired at the same moment. If each renewed them with the same
  // refresh token, the second use would be refused and that tab would lose its session.
  await Promise.all([page.reload(), second.reload()]);
  for (const each of [page, second]) {
    await openMenu(each);
    await press(each, 'Notificações');
    await expect(each.getByText('Oi, Maria')).toBeVisible();
  }
});

test('a double press logs out, and doesn’t ask for a login', async ({ page }) => {
  await reachHome(page, 'girassol');
  await logIn(page, 'maria@exemplo.com.br');
  await openMenu(page);
  // The second click may land on whatever replaces the button after the logout, such as the entry
  // for logging in.
  await page.getByRole('button', { name: 'Sair' }).dblclick();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Clube' })).toBeVisible();
});

test('new terms must be read to the end, and are only asked for once', async ({ page }) => {
  await reachHome(page, ownShop('pomarim'));
  await logIn(page, 'joao@exemplo.com.br');
  const terms = page.getByRole('dialog', { name: 'Termos e condições' });
  await expect(terms.getByRole('button', { name: 'Li e aceito' })).toBeDisabled();
  // Two documents follow each other in the same dialog, and the locators find the current one each
  // time.
  for (const heading of [/Termos de compra/, /Regulamento do Clube/]) {
    await expect(terms.getByRole('heading', { name: heading })).toBeVisible();
    await page.keyboard.press('Escape');
    // The wheel scrolls what is under the mouse. It also shows that Escape hasn't closed the
    // dialog.
    await terms.hover();
    await page.mouse.wheel(0, 20_000);
    await look(page);
    await terms.getByRole('button', { name: 'Li e aceito' }).click();
  }
  await expect(terms).toBeHidden();

  await page.reload();
  await openMenu(page);
  // Waits until the app knows the customer; before that, the terms would be hidden in any case.
  await expect(page.getByRole('button', { name: 'Sair' })).toBeVisible();
  await expect(terms).toBeHidden();
});
