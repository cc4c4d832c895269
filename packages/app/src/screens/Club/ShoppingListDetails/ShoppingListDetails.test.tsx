/*
 * Tests the screen of a club list, and the button that puts an offer on lists, by comparing what
 * the customer sees with what the gateway holds. `begin` creates lists without the screen, and
 * `itemsOnGateway` reads them back as one string. `gateway.control.next` prepares trouble for the
 * next request of an operation: with `lose` the change is made but its answer goes missing, with
 * `error` it is refused.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { CLUB_SHOPPING_LISTS_QUERY } from '~/graphql/lists/clubShoppingLists';
import { CREATE_CLUB_SHOPPING_LIST_MUTATION } from '~/graphql/lists/createClubShoppingList';
import { AddToListButton } from '~/components/lists/AddToListButton';
import { clubLists } from '~/components/lists/clubLists';
import { leaveOutField } from '~/testing/leaveOut';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { ClubShoppingListDetails } from './ShoppingListDetails';

let gateway: Gateway;
beforeEach(async () => {
  gateway = await openGateway('girassol');
  await logInAs();
  jest.spyOn(console, 'warn').mockImplementation();
});

async function begin(name: string, ...items: string[]) {
  const { data } = await client.mutate({
    mutation: CREATE_CLUB_SHOPPING_LIST_MUTATION,
    variables: { name, items: items.map((item) => ({ name: item, checked: false })) },
  });
  return data!.createClubShoppingList!.id;
}

/** The list's items on the gateway, with ticked ones in brackets. */
async function itemsOnGateway(id: string) {
  const { data } = await client.query({ query: CLUB_SHOPPING_LISTS_QUERY });
  const list = data!.clubShoppingLists!.find((one) => one.id === id)!;
  return list.items.map(({ name, checked }) => (checked ? `[${name}]` : name)).join(' ');
}

const open = (id: string) =>
  renderScreens({ list: ClubShoppingListDetails }, { gateway, history: [{ name: 'list', params: { id } }] });
/**
 * Presses the first match, since names may occur twice. Of two LEITE rows, the upper one is
 * deleted.
 */
const press = async (name: string | RegExp) =>
  userEvent.press((await screen.findAllByRole('button', { name }))[0]);
const boxes = () => screen.findAllByRole('checkbox');

test('changes are sent in their order, and made only once if an answer gets lost', async () => {
  const id = await begin('Padaria', 'LEITE', 'PÃO', 'LEITE');
  await open(id);
  gateway.control.next({ operation: 'UpdateClubShoppingList', lose: true });
  gateway.control.next({ operation: 'AddItemToClubShoppingLists', lose: true });
  // The ticks and names run from LEITE PÃO LEITE to LEITE [PÃO] LEITE, then to [PÃO] LEITE after
  // the deletion, and to [PÃO] LEITE CAFÉ after the new item.
  await userEvent.press((await boxes())[1]);
  await press('Excluir: LEITE');
  await press(/Adicionar item/);
  const field = screen.getByPlaceholderText('Nome do item...');
  await fireEvent.changeText(field, '  ');
  await fireEvent(field, 'submitEditing');
  await fireEvent.changeText(field, 'café');
  await fireEvent(field, 'submitEditing');
  expect(field).toHaveDisplayValue('');
  // Three items less one deleted plus one added. The blank entry would make it four if it counted.
  expect(await boxes()).toHaveLength(3);
  await waitFor(async () => expect(await itemsOnGateway(id)).toBe('[PÃO] LEITE CAFÉ'));
  expect(screen.queryByText(/^Um erro inesperado/)).toBeNull();
});

test('a refused change shows a message, and the list goes back to what the gateway has', async () => {
  const id = await begin('Padaria', 'LEITE', 'PÃO');
  await open(id);
  gateway.control.next({ operation: 'UpdateClubShoppingList', error: { message: 'Agora não' } });
  await press('Excluir: LEITE');
  expect(await screen.findByText(/^Um erro inesperado/)).toBeOnTheScreen();
  // The deletion takes the row off the screen at once, so the second box can only come back with
  // the list fetched after the refusal.
  await waitFor(async () => expect(await boxes()).toHaveLength(2));
  await press('Excluir: LEITE');
  // Each change hides the message of an earlier failure before it is sent.
  expect(screen.queryByText(/^Um erro inesperado/)).toBeNull();
});

const updates = () => gateway.control.requests({ operation: 'UpdateClubShoppingList' });

// The middle column is the field missing from the gateway's answers, and the last one is the role
// by which the row's control is found.
test.each([
  ['a tick', 'clubShoppingLists', 'checkbox'],
  ['a tick', 'clubShoppingLists.items', 'checkbox'],
  ['a deletion', 'clubShoppingLists.items', 'button'],
] as const)('%s saves nothing and says so if the gateway leaves out %s', async (_, field, role) => {
  await open(await begin('Padaria', 'LEITE', 'PÃO'));
  const control = await screen.findByRole(role, { name: /LEITE/ });
  // Left out only when the row is already on the screen, so that it is the read before the change
  // that lacks the field.
  leaveOutField(field);
  await userEvent.press(control);
  expect(await screen.findByText(/^Um erro inesperado/)).toBeOnTheScreen();
  // An update replaces all items. One built on an incomplete read would wipe out the others, so
  // nothing may be sent.
  expect(updates()).toEqual([]);
});

test.each([[['LEITE']], [['LEITE', 'PÃO']]])(
  'a deletion from %j whose answer gets lost is no failure, although its item is gone',
  async (items) => {
    await open(await begin('Padaria', ...items));
    gateway.control.next({ operation: 'UpdateClubShoppingList', lose: true });
    await press('Excluir: LEITE');
    await waitFor(() => expect(updates()).toHaveLength(2));
    // The second attempt finds LEITE gone already and sends the same items as the first: none for
    // the list of one, and PÃO alone for the list of two.
    expect(updates()[1].variables.items).toHaveLength(items.length - 1);
    expect(screen.queryByText(/^Um erro inesperado/)).toBeNull();
  },
);

test('an offer goes on the ticked lists, and customers with ten lists can’t create another one for it', async () => {
  const ids = [];
  // The account starts with one list, so these eight make nine and leave room for one more. 'Lista
  // i' further down is the tenth.
  for (const name of ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h']) ids.push(await begin(`Lista ${name}`));
  await renderScreens({ offer: () => <AddToListButton productName="Picanha" /> }, { gateway });
  await press('Adicionar à lista: Picanha');
  expect(await screen.findByText('Criar uma nova lista')).toBeOnTheScreen();
  await userEvent.press(await screen.findByRole('checkbox', { name: /Lista a/ }));
  await press('Salvar');
  await waitFor(() => expect(screen.queryByText('Salvar')).toBeNull());
  // Only 'Lista a' was ticked, so 'Lista b' must stay empty.
  expect([await itemsOnGateway(ids[0]), await itemsOnGateway(ids[1])]).toEqual(['Picanha', '']);

  await begin('Lista i');
  await press('Adicionar à lista: Picanha');
  expect(await screen.findByRole('checkbox', { name: /Lista i/ })).toBeOnTheScreen();
  expect(screen.queryByText('Criar uma nova lista')).toBeNull();
});

test('a list for an offer is created once, even if its answer and the look-up get lost', async () => {
  const names = async () => (await clubLists.fetch()).map(({ name }) => name);
  await renderScreens({ offer: () => <AddToListButton productName="Picanha" /> }, { gateway });
  await press('Adicionar à lista: Picanha');
  await press(/Criar uma nova lista/);
  await userEvent.type(screen.getByLabelText('Nome da lista'), 'Sábado');
  gateway.control.next({ operation: 'CreateClubShoppingList', lose: true });
  // The list has been created, but with the look-up failing as well the app can't find that out
  // and has to report an error.
  gateway.control.next({ operation: 'ClubShoppingLists', error: { message: 'Fora do ar' } });
  await press('Salvar');
  await screen.findByText(/^Um erro inesperado/, { includeHiddenElements: true });
  await press('Salvar');
  await waitFor(() => expect(screen.queryByText('Salvar')).toBeNull());
  // The second press must find the list made by the first one. Otherwise 'Sábado' would be here
  // twice.
  expect(await names()).toEqual(['Feira de sábado', 'Sábado']);
});
