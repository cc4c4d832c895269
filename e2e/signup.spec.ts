/*
 * Signs up a person and a company from the "+" of a product to a working account. Both go through
 * `comeAs`, their own data, `tellAddress` and `choosePassword`, in this order, because each step
 * opens the next. In between, the tests go back, cut the network or lose an answer, and `accounts`
 * then tells how often the app asked for an account to be created.
 */
import { expect, test, type Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { control, openMenu, ownShop, press, reachShop, tab } from './customer';

// otherwise colours are checked while elements still fade in
test.use({ contextOptions: { reducedMotion: 'reduce' } });

/** Starts to sign up at the "+" of a product, which a guest can't put into a cart. */
async function comeAs(page: Page, username: string) {
  await page.getByRole('button', { name: 'Aumentar a quantidade' }).first().click();
  await press(page, 'Confirmar');
  await page.getByLabel('Informe o e-mail, CPF ou CNPJ').fill(username);
  await page.keyboard.press('Enter');
}

/**
 * Labels match by part and in any case by default, so "Senha" would also find "Confirme a senha".
 */
const fill = (page: Page, label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text);

async function tellAddress(page: Page) {
  await fill(page, 'Informe o CEP', '13101-200');
  // The street is filled in from the postal code. Waiting for it keeps the form from being sent
  // without a street.
  await expect(page.getByLabel('Informe a rua ou avenida')).toHaveValue('Rua das Acácias');
  await fill(page, 'Informe o número', '12');
  await press(page, 'Avançar');
  await press(page, 'Confirmar endereço');
}

async function choosePassword(page: Page) {
  await fill(page, 'Senha', 'nova senha');
  await fill(page, 'Confirme a senha', 'nova senha');
  // Each checkbox opens its own terms, which must be scrolled to the end before they can be
  // accepted.
  for (const half of [/do Clube/, /da loja online/]) {
    await page.getByRole('checkbox', { name: half }).click();
    const terms = page.getByRole('dialog', { name: 'Termos e condições' });
    await terms.hover();
    await page.mouse.wheel(0, 20_000);
    await terms.getByRole('button', { name: 'Li e aceito' }).click();
    // Both terms use a dialog of the same name, so the first must be gone before the next checkbox
    // is clicked.
    await expect(terms).toBeHidden();
  }
}

/**
 * Counts requests, not accounts that exist, so a repeated attempt shows up even if the server
 * refuses it.
 */
const accounts = async (page: Page, account: string) =>
  (await control(page, 'requests', { account, operation: 'CreateUser' })).length;

test('a person signs up by CPF, and loses nothing by going back or without network', async ({
  page,
  context,
}) => {
  const account = ownShop('pomarim');
  await reachShop(page, account);
  await comeAs(page, '123.456.789-09');

  const stepWithoutNetwork = async () => {
    await context.setOffline(true);
    // The alert proves that the app has noticed the loss; switching back at once might go
    // unnoticed.
    await expect(page.getByRole('alert')).toContainText('Você está sem uma conexão de internet');
    await context.setOffline(false);
  };
  await fill(page, 'Nome completo', 'Rita Campos');
  await fill(page, 'Data de nascimento', '05/03/1990');
  await stepWithoutNetwork();
  await expect(page.getByLabel('Data de nascimento', { exact: true })).toHaveValue('05/03/1990');
  await fill(page, 'Celular (WhatsApp)', '(19) 99155-0707');
  // This address belongs to an existing customer, so the form must object before it is replaced by
  // a free one.
  await fill(page, 'E-mail', 'maria@exemplo.com.br');
  await expect(page.getByText('Este e-mail já está sendo utilizado.')).toBeVisible();
  await expectAccessible(page, 'a person’s data');
  await fill(page, 'E-mail', 'rita@exemplo.com.br');
  await press(page, 'Avançar');

  await fill(page, 'Informe o complemento', 'Casa 2');
  await stepWithoutNetwork();
  // Goes back one step and forward again: the name and the half-filled address must both survive,
  // though the address hasn't been sent yet.
  await press(page, 'Voltar');
  await expect(page.getByLabel('Nome completo', { exact: true })).toHaveValue('Rita Campos');
  await press(page, 'Avançar');
  await expect(page.getByLabel('Informe o complemento')).toHaveValue('Casa 2');
  await tellAddress(page);

  await choosePassword(page);
  await stepWithoutNetwork();
  await expect(page.getByLabel('Senha', { exact: true })).toHaveValue('nova senha');
  await expectAccessible(page, 'a new password');
  // Searches both storages at once, while the password is still in the form. The CPF is looked for
  // with and without its punctuation.
  const stored = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  for (const secret of ['nova senha', '12345678909', '123.456.789-09']) expect(stored).not.toContain(secret);
  await press(page, 'Finalizar');
  await expect(tab(page, 'Loja')).toBeVisible();
  expect(await accounts(page, account)).toBe(1);

  // Logging out and in again shows that the account exists on the server with the chosen password,
  // not just in this session.
  await openMenu(page);
  await press(page, 'Sair');
  await openMenu(page);
  await press(page, 'Entrar');
  await fill(page, 'Informe o e-mail, CPF ou CNPJ', 'rita@exemplo.com.br');
  await page.keyboard.press('Enter');
  await fill(page, 'Informe a senha', 'nova senha');
  await page.keyboard.press('Enter');
  await openMenu(page);
  await press(page, 'Configurações');
  await expect(page.getByText('RITA CAMPOS')).toBeVisible();
});

test('a company signs up by e-mail, and is logged in though the last answer got lost', async ({ page }) => {
  const account = ownShop('pomarim');
  await reachShop(page, account);
  await comeAs(page, 'rita@quitanda.com.br');
  await fill(page, 'CPF/CNPJ', '11.444.777/0001-61');
  await press(page, 'Avançar');
  // The address typed at the login is carried over, so the customer needn't enter it twice.
  await expect(page.getByLabel('E-mail', { exact: true })).toHaveValue('rita@quitanda.com.br');
  await fill(page, 'Razão social', 'Quitanda da Rita');
  await fill(page, 'Celular', '(19) 99155-0707');
  await press(page, 'Avançar');
  await tellAddress(page);
  await choosePassword(page);
  // The answer to the sign-up is lost on its way. The app must still end up logged in, and the
  // single request counted below shows that it doesn't get there by signing up a second time.
  await control(page, 'next', { account, operation: 'CreateUser', lose: true });
  await press(page, 'Finalizar');
  await expect(tab(page, 'Loja')).toBeVisible();
  expect(await accounts(page, account)).toBe(1);
  await openMenu(page);
  await press(page, 'Configurações');
  await expect(page.getByText('QUITANDA DA RITA')).toBeVisible();
});
