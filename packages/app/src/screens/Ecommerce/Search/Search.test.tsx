/*
 * Drives the search screen through its labels and buttons against a test gateway, then checks both
 * the texts on screen and the variables of the product requests. Each test opens the screen with
 * route parameters through openSearch, which hands back the gateway to change answers, a way to
 * navigate again and the requests so far. The expected counts and prices depend on the gateway's
 * test products, so a change to those products can break these tests without any change to the
 * screen.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { openGateway, renderScreens } from '~/testing/renderWithGateway';
import { Search } from './Search';

async function openSearch(params: object) {
  const gateway = await openGateway();
  // The provider skips its query while no store is selected, so the store is set before the screen
  // renders.
  selectedStoreIdReactiveVar('101');
  const { navigation } = await renderScreens(
    { search: Search },
    { gateway, history: [{ name: 'search', params }] },
  );
  return {
    gateway,
    // The route name stays the same and only its parameters differ, which changes the key of the
    // provider and so resets its state.
    openAgain: (others: object) => act(async () => navigation.current!.navigate('search', others)),
    asked: () => gateway.control.requests({ operation: 'ProductsList' }).map(({ variables }) => variables),
  };
}

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
async function searchFor(term: string) {
  // Focus, text and submit are sent as separate events because the search starts on submitting,
  // not on typing.
  const field = screen.getByLabelText('Buscar produtos');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, term);
  await fireEvent(field, 'submitEditing');
}

test('a search is narrowed by brand and price, and cleared again', async () => {
  const { asked } = await openSearch({ q: '' });
  // An empty term leaves only the default order, which is no criterion, so nothing may be
  // requested yet.
  expect(asked()).toEqual([]);
  // The trailing space must not reach the gateway; the request checked below has 'arroz'.
  await searchFor('arroz ');
  expect(await screen.findByText(/^11 Resultados para "arroz"/)).toBeOnTheScreen();
  expect(screen.queryByTestId('filterBadge')).toBeNull();

  await press('Filtros');
  await press('Boa Colheita');
  // The second slider is the upper end of the price range. One step down must show up as a maximum
  // of 22 in the next request.
  await fireEvent(screen.getAllByRole('slider')[1], 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  await press('Aplicar');
  expect(await screen.findByText(/^6 Resultados/)).toBeOnTheScreen();
  expect(asked().at(-1)).toMatchObject({
    search: 'arroz',
    brandIds: ['boa-colheita'],
    price: { maximumPrice: 22 },
  });
  expect(screen.getByTestId('filterBadge')).toBeOnTheScreen();

  await press('Filtros');
  await press('Limpar');
  expect(await screen.findByText(/^11 Resultados/)).toBeOnTheScreen();
  expect(screen.queryByTestId('filterBadge')).toBeNull();

  const field = screen.getByLabelText('Buscar produtos');
  await fireEvent(field, 'focus');
  expect(screen.getByText('Buscas recentes')).toBeOnTheScreen();
  await fireEvent.changeText(field, '');
  await press('Filtros');
  expect(field).toHaveDisplayValue('arroz'); // the filters belong to the results, and so does the field again
});

test('a search without results differs from a failed one, which can be tried again', async () => {
  const { gateway } = await openSearch({ q: 'xyz' });
  expect(await screen.findByText('Não encontramos resultados para “xyz”')).toBeOnTheScreen();

  const cases = [
    ['mel', () => press('Tentar novamente')],
    ['leite', () => searchFor('leite')],
  ] as const;
  // Both ways out of a failure are tried. Searching for the same word again leaves the parameters
  // equal, so it works only because onSearch refetches after a failure.
  for (const [term, tryAgain] of cases) {
    gateway.control.next({ operation: 'ProductsList', error: { message: 'Fora do ar' } });
    await searchFor(term);
    expect(await screen.findByText(/^Não foi possível buscar os produtos/)).toBeOnTheScreen();
    await tryAgain();
    expect(await screen.findByText(new RegExp(`Resultados para "${term}"`))).toBeOnTheScreen();
  }
});

test('an emptied field leads back to the department that was open', async () => {
  await openSearch({ departmentId: '1' });
  expect(await screen.findByText(/^\d+ Resultados em "Hortifrúti"/)).toBeOnTheScreen();
  // The tab replaces what the emptied field returns to, so the last step expects "Frutas" and not
  // the department from the route.
  await userEvent.press(screen.getByRole('radio', { name: 'Frutas' }));
  expect(await screen.findByText(/^\d+ Resultados em "Frutas"/)).toBeOnTheScreen();
  await searchFor('pilha');
  expect(await screen.findByText(/para "pilha"/)).toBeOnTheScreen();
  await searchFor('');
  expect(await screen.findByText(/^\d+ Resultados em "Frutas"/)).toBeOnTheScreen();
});

test('an emptied field leads back to the brand that was open', async () => {
  await openSearch({ brandIds: 'estancia' });
  expect(await screen.findByText(/^9 Resultados/)).toBeOnTheScreen();
  // A word replaces the brand instead of being combined with it; the brand comes back from
  // paramsWithoutTerm.
  await searchFor('pilha');
  expect(await screen.findByText(/para "pilha"/)).toBeOnTheScreen();
  await searchFor('');
  expect(await screen.findByText(/^9 Resultados/)).toBeOnTheScreen();
});

test('the filters come from today’s products, not from an earlier visit', async () => {
  const { gateway, openAgain, asked } = await openSearch({ q: 'arroz' });
  await screen.findByText(/Resultados para "arroz"/);
  await openAgain({ q: 'leite' });
  await screen.findByText(/Resultados para "leite"/);
  // The price changes after the first visit, so options taken from the cached answer would still
  // have the old upper bound.
  gateway.control.change({
    account: 'pomarim',
    products: { 'Arroz arbóreo Boa Colheita 500 g': { price: 99.9 } },
  });
  await openAgain({ q: 'arroz' });
  await screen.findByText(/Resultados para "arroz"/);
  await press('Filtros');
  await press('Boa Colheita');
  await press('Aplicar');
  await screen.findByText(/^6 Resultados/);
  // The upper bound is rounded up, from 99.9 to 100. Only the brand was picked, yet the slider's
  // range is sent along with it.
  expect(asked().at(-1)).toMatchObject({ price: { maximumPrice: 100 } });
});

test('the search starts anew when it is opened for something else', async () => {
  const { openAgain, asked } = await openSearch({ q: 'leite' });
  await screen.findByText(/Resultados para "leite"/);
  await openAgain({ brandIds: 'estancia,mar-aberto' });
  expect(await screen.findByText(/^16 Resultados/)).toBeOnTheScreen();
  // The comma-separated route value arrives as a list, and nothing of 'leite' is left in the
  // request or in the field.
  expect(asked().at(-1)).toMatchObject({ page: 1, brandIds: ['estancia', 'mar-aberto'] });
  expect(screen.getByLabelText('Buscar produtos')).toHaveDisplayValue('');
});
