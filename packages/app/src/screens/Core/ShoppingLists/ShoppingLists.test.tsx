/*
 * Drives the list screens by presses and compares what they show with what the gateway has stored.
 * Before each test enter opens a gateway, selects a store and logs the customer in. Through
 * gateway.control a test plans trouble for a named operation, such as a lost, held or refused
 * answer, and reads back the requests, while elsewhere plays the customer's other device. Many
 * tests check both sides, because a tick can look right on the screen although it was never saved.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { TypedDocumentNode } from '@apollo/client';
import { print } from 'graphql';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { LOGIN_MUTATION } from '~/graphql/consumer/login';
import { DELETE_SHOPPING_LIST_ITEMS_MUTATION } from '~/graphql/lists/deleteShoppingListItems';
import { SHOPPING_LIST_DETAILS_QUERY } from '~/graphql/lists/shoppingListDetails';
import { SHOPPING_LISTS_QUERY, type ShoppingList } from '~/graphql/lists/shoppingLists';
import { UPDATE_SHOPPING_LIST_ITEMS_MUTATION } from '~/graphql/lists/updateShoppingListItems';
import { leaveOutField } from '~/testing/leaveOut';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { ShoppingListDetails } from '~/screens/Ecommerce/ShoppingListDetails/ShoppingListDetails';
import { ShoppingLists } from './ShoppingLists';

/**
 * Replaced before each test, so the helpers read it when they are called and must not keep a copy.
 */
let gateway: Gateway;
async function enter() {
  gateway = await openGateway();
  // Has to match the storeId in seen, or its cache query finds nothing.
  selectedStoreIdReactiveVar('101');
  await logInAs();
  jest.spyOn(console, 'warn').mockImplementation();
}

// The first rendering compiles parts of React Native. On a fresh machine that would use up the first test's time.
beforeAll(async () => {
  // Needed here as well, because beforeAll runs ahead of the first beforeEach.
  await enter();
  const { unmount } = await open();
  await press(/^Churrasco/);
  await row(/Picanha/);
  await unmount();
});
beforeEach(enter);
// Gives the next test real time again after one that has called stopClock.
afterEach(() => jest.useRealTimers());

/** Lets time pass only while the test waits, so that a slow machine misses no pause and no repetition. */
const stopClock = () => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });

const open = () =>
  renderScreens({ shopping_lists: ShoppingLists, shopping_list_details: ShoppingListDetails }, { gateway });

/**
 * Takes the first match if several buttons fit the name.
 */
const press = async (name: string | RegExp) =>
  userEvent.press((await screen.findAllByRole('button', { name }))[0]);
const row = (name: RegExp) => screen.findByRole('checkbox', { name });
/** Presses so quickly that both ticks go out in one request. */
async function tickTogether(...names: RegExp[]) {
  // Finds all the rows before the first press, so that no search comes between the presses.
  const rows = await Promise.all(names.map(row));
  for (const one of rows) await fireEvent.press(one);
}
/**
 * Lists requests in the order they came, including those whose answers got lost and those made by
 * elsewhere. Counts in the tests have to allow for both.
 */
const sent = (operation: string) => gateway.control.requests({ operation }).map(({ variables }) => variables);

/** Sends a request as the same customer on another device. */
async function elsewhere<Data, Variables>(document: TypedDocumentNode<Data, Variables>, variables?: object) {
  // The login goes out with these headers, and the token is then added to the same object, so the
  // second request carries it.
  const headers: Record<string, string> = { accountid: 'pomarim' };
  const ask = async (query: string, values?: object) =>
    (await gateway.answer({ query, variables: values as Record<string, unknown>, headers })).data;
  const login = { username: 'maria@exemplo.com.br', password: 'feira123' };
  const session = (await ask(print(LOGIN_MUTATION), login)) as { login: { accessToken: string } };
  headers.authorization = `Bearer ${session.login.accessToken}`;
  let data: unknown;
  // this device may receive and show answers meanwhile
  await act(async () => void (data = await ask(print(document), variables)));
  return data as Data;
}
const listsOnGateway = async () => (await elsewhere(SHOPPING_LISTS_QUERY)).shoppingLists!;

async function choose(option: string, about: string) {
  // Only the start of the label is fixed, so the beginning of a name is enough, as in 'Picanha'.
  await press(new RegExp(`^Mais opções: ${about}`));
  await press(option);
}

/** The loaded items of a list, from the cache because the screen renders only the rows in view. */
const seen = (list: ShoppingList) =>
  client.readQuery({
    query: SHOPPING_LIST_DETAILS_QUERY,
    variables: { shoppingListItemsId: list.id, storeId: '101', page: 1, pageSize: 10 },
  })!.shoppingListItems!.items;

describe('in the month’s list', () => {
  let month: ShoppingList;
  beforeEach(async () => {
    // Runs after the outer beforeEach, so the customer is logged in. It keeps the list as it was
    // before the test's presses, which later steps use to restore old values.
    [month] = await listsOnGateway();
    await open();
    await press(/^Compras do mês/);
  });

  test('a tick and a deletion on a list of 25 items last while its other pages load', async () => {
    // Both changes are made while only the first page is loaded, so the pages that follow could
    // bring back the old state.
    await userEvent.press(await row(/Feijão/));
    await choose('Excluir', 'Arroz');
    expect(screen.queryByText(/Arroz/)).toBeNull();
    // each page can bring the rows after which the list asks for the next one
    for (let pages = 0; pages < 4 && seen(month).length < 24; pages++) {
      // Waits for the cached items to change before asking for another page. The loop ends after
      // four rounds at the latest, so a page that never comes fails the test instead of hanging
      // it.
      const before = seen(month);
      await fireEvent(screen.getByTestId('list'), 'endReached');
      await waitFor(() => expect(seen(month)).not.toEqual(before));
    }
    // 25 items less the deleted rice.
    expect(seen(month)).toHaveLength(24);
    expect(await row(/Feijão/)).toBeChecked();
    // Compares order and ticks of the whole list, so a row that is lost, doubled or out of place
    // fails too.
    expect((await listsOnGateway())[0].items).toEqual(
      seen(month).map(({ modelId, checked }) => ({ modelId, checked })),
    );
  });

  test('a tick that is sent again after a lost answer keeps what another device has changed meanwhile', async () => {
    // The gap skips the second item, the beans, which the other device leaves alone.
    const [rice, , coffee, milk] = month.items;
    stopClock();
    // Planned before the presses, because it applies to the next request of that name.
    gateway.control.next({ operation: 'UpdateShoppingListItems', lose: true });
    await tickTogether(/Arroz/, /Feijão/);
    await waitFor(() => expect(sent('UpdateShoppingListItems')).toHaveLength(1));
    // Takes back the tick on the rice and adds one to the coffee, so the repeated request must
    // restore the first without undoing the second.
    await elsewhere(UPDATE_SHOPPING_LIST_ITEMS_MUTATION, {
      shoppingListId: month.id,
      items: [
        { ...rice, checked: false },
        { ...coffee, checked: true },
      ],
    });
    await elsewhere(DELETE_SHOPPING_LIST_ITEMS_MUTATION, {
      shoppingListId: month.id,
      modelIds: [milk.modelId],
    });

    const isAllThere = async () => {
      const [list] = await listsOnGateway();
      // The rice is ticked again by the repetition, the beans were ticked here, and the coffee
      // keeps the other device's tick.
      expect(list.items.slice(0, 3).map(({ checked }) => checked)).toEqual([true, true, true]);
      // The milk stays deleted: the repetition must not bring it back from the older list.
      expect(list.items).toHaveLength(24);
    };
    // With the clock stopped, waitFor moves the time on itself, so these twelve seconds cover the
    // pauses between attempts without a real wait.
    await waitFor(isAllThere, { timeout: 12_000 });
    const updates = sent('UpdateShoppingListItems').map(({ items }) => (items as unknown[]).length);
    // The first request has all 25 items, the 2 are the other device's, and the repetition has 24
    // because the milk is gone by then.
    expect(updates.slice(0, 3)).toEqual([25, 2, 24]); // whole lists, though the screen has loaded only ten items
  });

  test('a tick that another device overwrites is made again, unless the customer has changed it since', async () => {
    stopClock();
    await tickTogether(/Arroz/, /Feijão/);
    await waitFor(() => expect(sent('UpdateShoppingListItems')).toHaveLength(1));
    // These items were read before the ticks, so they overwrite both with the old state.
    await elsewhere(UPDATE_SHOPPING_LIST_ITEMS_MUTATION, { shoppingListId: month.id, items: month.items });
    await userEvent.press(await row(/Feijão/));
    const isMadeAgain = async () => {
      // One request is the first pair of ticks and one is the other device's, which leaves at
      // least two made by this screen afterwards.
      expect(sent('UpdateShoppingListItems').length).toBeGreaterThanOrEqual(4);
      const [rice, beans] = (await listsOnGateway())[0].items;
      // The rice gets its tick back because the customer left it ticked. The beans stay unticked,
      // since the last press on them counts for more than the earlier tick.
      expect([rice.checked, beans.checked]).toEqual([true, false]);
    };
    await waitFor(isMadeAgain, { timeout: 12_000 });
  });
});

test('the last press on a check box stays on the screen, whatever the answers to earlier ones say', async () => {
  await open();
  await press(/^Churrasco/);
  // Looks the row up anew each time, because a rendering may have replaced it.
  const steak = () => row(/Picanha/);
  const leaves = (count: number) =>
    waitFor(() => expect(sent('UpdateShoppingListItems')).toHaveLength(count));
  const release = () => act(async () => gateway.control.release());

  const first = await steak();
  // Two presses inside one act cancel each other: the box is ticked and unticked before the screen
  // renders.
  await act(async () => [1, 2].forEach(() => void fireEvent.press(first))); // faster than the screen renders
  expect(await steak()).not.toBeChecked();
  // The two quick presses make one request, not two.
  await leaves(1);

  // Holds the answers to the second and third requests, so that presses can be made while each is
  // still open.
  gateway.control.next({ operation: 'UpdateShoppingListItems', times: 2, hold: true });
  await userEvent.press(await steak());
  await leaves(2);
  // Unticks the box while the request for the tick is unanswered.
  await userEvent.press(await steak());
  await release();
  // The third request carries the untick, and its answer is held in turn.
  await leaves(3);
  // Ticks the box once more, so the answer about to be released is out of date.
  await userEvent.press(await steak());
  expect(await steak()).toBeChecked();
  await release();
  // Saved on the gateway and still shown: the late answer about the untick has changed neither.
  await waitFor(async () => expect((await listsOnGateway())[1].items[0].checked).toBe(true));
  expect(await steak()).toBeChecked();
});

test.each(['shoppingLists', 'shoppingLists.items'])(
  'a tick saves nothing and says so if the gateway leaves out %s',
  async (field) => {
    await open();
    await press(/^Churrasco/);
    const steak = await row(/Picanha/);
    // Left out only after the row is there, so the screen opens normally and the press is what
    // meets the gap.
    leaveOutField(field);
    await userEvent.press(steak);
    expect(await screen.findByText(/^Um erro inesperado/)).toBeOnTheScreen();
    // The press must end before an update goes out, not merely report a failed one.
    expect(sent('UpdateShoppingListItems')).toEqual([]);
  },
);

// The plans are functions because the gateway they use is opened only before each test. A 504
// leaves open whether the cart has changed, so its message says just that, while an answer without
// success counts as an ordinary error.
test.each([
  [
    'gets no answer',
    /^Não sabemos se tudo entrou/,
    () => gateway.control.next({ operation: 'AddShoppingListToCart', status: 504 }),
  ],
  ['isn’t added', /^Um erro inesperado/, () => leaveOutField('addShoppingListToCart.success')],
])('a list that %s says so while the cart is unchanged', async (_, text, plan) => {
  await open();
  // Both products are sold out, so nothing can reach the cart, whatever the answer says.
  gateway.account('pomarim').changes.products = {
    'Picanha Estância resfriada': { stock: 0 },
    'Cerveja lager Serra Clara 350 ml': { stock: 0 },
  };
  plan();
  await choose('Adicionar ao carrinho', 'Churrasco');
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('a message says whether all of a list, some of it or nothing has gone into the cart', async () => {
  const steak = 'Picanha Estância resfriada';
  const beer = 'Cerveja lager Serra Clara 350 ml';
  await open();
  const [, barbecue] = await listsOnGateway();
  const add = async (...soldOut: string[]) => {
    // Replaces the products sold out before, so each call starts from its own names alone.
    gateway.account('pomarim').changes.products = Object.fromEntries(
      soldOut.map((name) => [name, { stock: 0 }]),
    );
    await choose('Adicionar ao carrinho', 'Churrasco');
  };
  // The steak can be bought and the beer can't, so only a part goes in.
  await add(beer);
  expect(await screen.findByText(/^Nem tudo foi adicionado/)).toBeOnTheScreen();
  // Takes the beer off the list. The same stock as before then lets all that is left into the
  // cart, and the message changes from a part to the whole.
  await elsewhere(DELETE_SHOPPING_LIST_ITEMS_MUTATION, {
    shoppingListId: barbecue.id,
    modelIds: [barbecue.items[1].modelId],
  });
  await add(beer);
  expect(await screen.findByText('Lista adicionada ao carrinho')).toBeOnTheScreen();
  // The steak is the only item left and now sold out too, so nothing goes in.
  await add(steak, beer);
  expect(await screen.findByText(/^Nada foi adicionado/)).toBeOnTheScreen();
});

test('a refused deletion shows a message and brings the item back', async () => {
  await open();
  // Bound to the deletion by name, so the requests that load the list aren't affected.
  gateway.control.next({ operation: 'DeleteShoppingListItems', error: { message: 'Agora não' } });
  await press(/^Churrasco/);
  await choose('Excluir', 'Picanha');
  expect(await screen.findByText(/^Um erro inesperado/)).toBeOnTheScreen();
  expect(await row(/Picanha/)).toBeOnTheScreen();
});

test('lists are created, renamed and deleted, even if answers get lost', async () => {
  await open();
  await press(/Criar uma nova lista/);
  const field = () => screen.getByLabelText('Nome da lista');
  // The spaces check that a name is compared without them: it must count as the existing
  // Churrasco.
  await userEvent.type(field(), ' Churrasco ');
  await press('Salvar');
  expect(await screen.findByText(/^Já existe uma lista/)).toBeOnTheScreen();
  gateway.control.next({ operation: 'CreateShoppingList', lose: true });
  await userEvent.clear(field());
  await userEvent.type(field(), 'Festa da Bia');
  gateway.control.next({ operation: 'ShoppingLists', error: { message: 'Fora do ar' } }); // the look-up fails as well
  await press('Salvar');
  // The list is there although the answer got lost. The open sheet hides it from accessibility, so
  // the query has to include hidden elements.
  await screen.findByText('Festa da Bia', { includeHiddenElements: true }); // behind the sheet
  // The name now exists because of the customer's own first attempt, so saving again must report
  // success and not a duplicate.
  await press('Salvar');
  expect(await screen.findByText('Lista de compras criada com sucesso')).toBeOnTheScreen();

  await choose('Renomear', 'Festa da Bia');
  // Typed after the old name, which the field still holds: 'Festa da Bia' becomes 'Festa da
  // Biatriz'.
  await userEvent.type(field(), 'triz');
  await press('Salvar');
  expect(await screen.findByRole('button', { name: /^Festa da Biatriz/ })).toBeOnTheScreen();

  gateway.control.next({ operation: 'DeleteShoppingList', lose: true });
  await choose('Excluir', 'Festa da Biatriz');
  await userEvent.press(screen.getByTestId('confirmAction'));
  await waitFor(() => expect(screen.queryByText('Festa da Biatriz')).toBeNull());
  // Just the two original lists remain, so the repeated saving made no second copy and the
  // deletion took effect despite its lost answer.
  expect((await listsOnGateway()).map(({ name }) => name)).toEqual(['Compras do mês', 'Churrasco']);
});

test('lists that failed to load can be loaded again', async () => {
  // Fails one request only, so the one after the press on the retry button gets the lists.
  gateway.control.next({ operation: 'ShoppingLists', error: { message: 'Fora do ar' } });
  await open();
  await press('Tentar novamente');
  expect(await screen.findByText('Churrasco')).toBeOnTheScreen();
});
