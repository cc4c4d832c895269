/*
 * Follows the offers of a club through activation, paging, search and filters, and through a
 * change of unit. Each test works on its own copy of a retailer, so activations and counted
 * requests don't mix. The counts, such as 25 offers and 3 in one department, come from the sample
 * data and have to change with it.
 */
import { expect, test, type Page } from '@playwright/test';
import { expectAccessible } from './accessible';
import { control, enter, identify, logIn, openMenu, ownShop, press, reachHome, tab } from './customer';

// otherwise colours are checked while elements still fade in
test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * Becomes part of a regular expression below without being escaped, so it must not contain
 * characters with a special meaning there.
 */
const chocolate = 'Chocolate 70% cacau';
/**
 * Matches a name such as "Ativado 31/12", followed by anything and then the product. An offer that
 * isn't activated begins with "Ativar desconto" and doesn't match.
 */
const activated = (page: Page) =>
  page.getByRole('button', { name: new RegExp(`^Ativado \\d\\d/\\d\\d.*${chocolate}`) });

test('a guest logs in to activate an offer, which stays activated until they leave', async ({ page }) => {
  const account = ownShop('girassol');
  await reachHome(page, account);
  await expectAccessible(page, "the club's home");
  await press(page, `Ativar desconto: ${chocolate}`);
  await press(page, 'Confirmar');
  await identify(page, 'maria@exemplo.com.br');
  await expect(tab(page, 'Clube')).toBeVisible();
  // The guest's confirmation leads to the login but isn't sent afterwards, so the offer has to be
  // pressed again.
  expect(await control(page, 'requests', { operation: 'ActivateSale', account })).toEqual([]);

  await press(page, `Ativar desconto: ${chocolate}`);
  await expect(activated(page)).toBeVisible();
  // This offer is refused: the message appears, and the button must keep the name it had before.
  await press(page, 'Ativar desconto: Granola tradicional');
  await expect(page.getByText('Esta oferta não está mais disponível para ativação.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Ativar desconto: Granola tradicional' })).toBeVisible();

  // After a reload nothing is left in the page's memory, so the activation has to come from what
  // was stored.
  await page.reload();
  await expect(activated(page)).toBeVisible();
  await press(page, 'Ver mais: Ative as Ofertas');
  await expect(activated(page).last()).toBeVisible();
  await page
    .getByRole('link', { name: /Chocolate/ })
    .last()
    .click();
  await expect(page.getByText('* Imagem meramente ilustrativa;')).toBeVisible();
  await expect(activated(page).last()).toBeVisible();
  await expectAccessible(page, "an offer's details");
  // The first press leaves the details, the second one the list of offers.
  await press(page, 'Voltar');
  await press(page, 'Voltar');

  await openMenu(page);
  await press(page, 'Sair');
  // Another member in the same browser must not see Maria's activation.
  await logIn(page, 'compras@padariaipe.com.br');
  await expect(page.getByRole('button', { name: `Ativar desconto: ${chocolate}` })).toBeVisible();
});

test('25 offers come in three pages, and are searched, filtered and looked through by department', async ({
  page,
}) => {
  const account = ownShop('girassol');
  await reachHome(page, account);
  await press(page, 'Ver mais: Ofertas do Clube');
  const results = (count: number) => expect(page.getByText(`${count} Resultados encontrados`)).toBeVisible();
  await results(25);
  await expectAccessible(page, 'the offers');
  const last = page.getByRole('link', { name: /Mix De Castanhas/ });
  // Further offers load on scrolling, so the wheel is turned again until the last one shows. The
  // short timeout lets a failed attempt scroll on soon.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(last).toBeVisible({ timeout: 500 });
  }).toPass();
  const pages = await control(page, 'requests', { operation: 'AppSales', account });
  // The exact list also rules out a page that is skipped or asked for twice.
  expect(pages.map(({ variables }: { variables: { page: number } }) => variables.page)).toEqual([1, 2, 3]);

  await page.getByRole('radio', { name: 'Hortifrúti' }).click();
  await results(3);
  await press(page, /filtros/i);
  await press(page, 'Leve Pague');
  await press(page, 'Aplicar');
  await expect(page.getByText('Nenhuma oferta cadastrada.')).toBeVisible();
  await press(page, /filtros/i);
  // Clearing the filters leaves the department chosen: 3 results again, not 25.
  await press(page, 'Limpar');
  await results(3);
  const field = page.getByPlaceholder('Buscar produtos');
  await field.fill('sabonete');
  await field.press('Enter');
  await results(1);
  await field.fill('');
  await field.press('Enter');
  await results(3);
  await field.fill('sabonete');
  await field.press('Enter');
  await results(1);
  await field.fill('');
  // Here the empty field is left without pressing Enter, which must bring all results of the
  // department back as well.
  await page.getByRole('heading', { name: 'Buscas recentes' }).click();
  await results(3);
  await page.getByRole('radio', { name: 'Todos' }).first().click();
  await results(25);
});

// `reachHome` ends at Pomarim Ipês or Girassol Bueno, so the steps here choose a different unit.
for (const [retailer, steps, place] of [
  ['pomarim', [/Pomarim Estação/], 'Pomarim Estação'],
  ['girassol', [/Goiás/, /Goiânia/, /Girassol Marista/], 'Girassol Marista'],
] as const)
  test(`another unit of ${retailer} brings its own banners, offers and networks`, async ({ page }) => {
    await reachHome(page, ownShop(retailer));
    // Seen before the change, so that its absence afterwards means something.
    await expect(page.getByRole('link', { name: 'facebook' })).toBeVisible();
    await press(page, /^Sua loja/);
    await enter(page, steps);
    await expect(page.getByRole('button', { name: `Sua loja: ${place}` })).toBeVisible();
    await expect(page.getByRole('link', { name: 'instagram' })).toHaveText(/instagram/);
    await expect(page.getByRole('link', { name: 'facebook' })).toBeHidden();
    await expect(page.getByRole('img', { name: 'Banner 1' })).toBeVisible(); // this banner has no link
  });
