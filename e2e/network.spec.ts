/*
 * Compares what a customer sees on a failing connection with what the gateway has received. Each
 * test gets a function from begin that lists the requests since the login by their operation, and
 * uses it to count repeats, refreshed tokens, reports or created addresses. Failures are planned
 * or the connection is cut before the step that they should hit.
 */
import { expect, test, type Page } from '@playwright/test';
import { control, enter, logIn, openMenu, ownShop, press, reachHome, tab } from './customer';

interface Request {
  operation: string;
  variables: { screen?: string };
}

/** Logs a member in. Returns a function that lists what the gateway has received since then. */
async function begin(page: Page, account: string) {
  await reachHome(page, account);
  await logIn(page, 'maria@exemplo.com.br');
  // Only its length is used: after 12 requests, slice(12) starts with the first one since the
  // login. This counts on a record that only grows at its end.
  const before = await control(page, 'requests', { account });
  return async (operations: string[]): Promise<Request[]> => {
    const requests: Request[] = await control(page, 'requests', { account });
    return requests.slice(before.length).filter(({ operation }) => operations.includes(operation));
  };
}

test('requests that are refused together wait for a single new token', async ({ page }) => {
  const account = ownShop('pomarim');
  const received = await begin(page, account);
  const queries = ['AppMenuButtons', 'DepartmentsWithSubdepartments', 'Store'];
  // The delay keeps all three queries under way at the same time. Without it, the first refusal
  // could bring a new token before the others have left, and they would never be refused together.
  const refusal = { delay: 1500, error: { message: 'Token expirado', code: 'invalid_token' } };
  for (const operation of queries) await control(page, 'next', { account, operation, ...refusal });

  await page.getByRole('tab', { name: 'Loja' }).click();
  await enter(page, ['Retirar na loja', /São Paulo/, /Vinhedo/, /Ponte Nova/]);
  await expect(tab(page, 'Loja')).toBeVisible();

  // Each query is expected once refused and once repeated. Both sides are sorted, because the
  // order of arrival isn't fixed.
  const twice = [...queries, ...queries].sort();
  await expect.poll(async () => (await received(queries)).map((one) => one.operation).sort()).toEqual(twice);
  // Counted after all repeats have arrived, since by then the refusals have been dealt with.
  expect(await received(['RefreshAccessToken'])).toHaveLength(1);
});

test('what a customer opens without internet is reported afterwards, once and in order', async ({
  page,
  context,
}) => {
  const received = await begin(page, ownShop('pomarim'));
  await context.setOffline(true);
  for (const entry of ['Compras', 'Pontos', 'Sorteios']) {
    await openMenu(page);
    await press(page, entry);
    await expect(page.getByRole('alert')).toContainText('Você está sem uma conexão de internet');
    await press(page, 'Voltar');
  }
  const left: string[] = []; // in the order of sending; the gateway may receive them in another one
  // Listens only after the visits but still before the connection returns, so attempts during the
  // visits don't count and no later report is missed. Requests without a body give null, hence the
  // empty object.
  page.on('request', (request) => {
    const { operationName, variables } = request.postDataJSON() ?? {};
    if (operationName === 'TrackUser') left.push(variables.screen);
  });
  await context.setOffline(false);

  // Each visit leaves two reports, the screen itself and "Home" after the way back.
  const opened = ['orders', 'Home', 'Points', 'Home', 'Raffle', 'Home'];
  await expect.poll(() => left).toEqual(opened);
  const arrived = async () => {
    const screens = (await received(['TrackUser'])).map(({ variables }) => variables.screen);
    // Reports from before the connection was cut may stand ahead of these, so only the last six
    // are compared.
    return screens.slice(-opened.length).sort();
  };
  await expect.poll(arrived).toEqual(opened.toSorted());
});

test('an address is created only once and counts as saved, even if the answer gets lost', async ({
  page,
}) => {
  const account = ownShop('pomarim');
  const received = await begin(page, account);
  await control(page, 'next', { account, operation: 'CreateAddress', lose: true });

  await page.getByRole('tab', { name: 'Loja' }).click();
  await press(page, 'Receber em casa');
  await page.getByLabel('Informe o CEP').fill('13101200');
  await expect(page.getByLabel('Informe a cidade')).toHaveValue('Campinas, SP');
  await page.getByLabel('Informe o número').fill('12');
  await press(page, 'Salvar o endereço');
  await press(page, 'Confirmar endereço');
  await expect(page.getByRole('button', { name: /^Entregar em Rua das Acácias, 12/ })).toBeVisible();
  // Asked once the address is shown as saved. An app that had simply sent the lost request again
  // would have 2 here.
  expect(await received(['CreateAddress'])).toHaveLength(1);
});
