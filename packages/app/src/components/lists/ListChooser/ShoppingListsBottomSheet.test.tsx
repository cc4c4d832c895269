/*
 * Runs the sheet against a gateway that is opened anew for each test, and mostly judges the result
 * by the lists that the client then reads back. The tests depend on the gateway's sample data: the
 * first list is "Compras do mês" and the second is "Churrasco". `logInAs` comes before the first
 * query and before the sheet is rendered.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { SHOPPING_LISTS_QUERY } from '~/graphql/lists/shoppingLists';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { ShoppingListsBottomSheet } from './ShoppingListsBottomSheet';

const lists = async () => (await client.query({ query: SHOPPING_LISTS_QUERY })).data!.shoppingLists!;
/**
 * Gives the names of the lists that hold a product, in the order of the lists.
 */
const holding = async (modelId: string) =>
  (await lists())
    .filter(({ items }) => items.some((item) => item.modelId === modelId))
    .map(({ name }) => name);

let gateway: Gateway;
beforeEach(async () => {
  gateway = await openGateway();
});

async function open(modelIds: string[]) {
  const onClose = jest.fn();
  await renderWithGateway(<ShoppingListsBottomSheet isOpen modelIds={modelIds} onClose={onClose} />, {
    gateway,
  });
  return onClose;
}

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));
const tick = async (name: RegExp) => userEvent.press(await screen.findByRole('checkbox', { name }));

/** Messages lie outside the open sheet, and so count as hidden. */
const findMessage = (message: string | RegExp) => screen.findByText(message, { includeHiddenElements: true });

test('products go on a new list, and stay on the lists that they were on', async () => {
  await logInAs();
  const [month, barbecue] = await lists();
  const [rice, beans] = month.items.map(({ modelId }) => modelId);
  const [steak] = barbecue.items.map(({ modelId }) => modelId);
  // The three products start from different places: one on the first list, one on the second and
  // one on none.
  await open([rice, steak, 'new']);
  await press(/Criar uma nova lista/);
  await userEvent.type(screen.getByLabelText('Nome da lista'), 'Sábado');
  await press('Salvar');
  // The sheet closes before the answer arrives, so this message is the sign that the saving has
  // ended and the lists can be compared.
  await findMessage('Item adicionado à lista com sucesso');
  expect(await holding(rice)).toEqual(['Compras do mês', 'Sábado']);
  expect(await holding(steak)).toEqual(['Churrasco', 'Sábado']);
  expect(await holding('new')).toEqual(['Sábado']);
  // This product wasn't given to the sheet, so the new list must not get it.
  expect(await holding(beans)).toEqual(['Compras do mês']);
});

test('a product leaves the list that the customer unticks', async () => {
  await logInAs();
  const [rice] = (await lists())[0].items;
  const onClose = await open([rice.modelId]);
  expect(await screen.findByRole('checkbox', { name: /Compras do mês/ })).toBeChecked();
  // Unticking the only ticked list leaves an empty choice, which doesn't fall back to the lists
  // ticked at first. Saving then shows the hint and keeps the sheet open.
  await tick(/Compras do mês/);
  await press('Salvar');
  await findMessage('Selecione pelo menos uma lista');
  await tick(/Churrasco/);
  await press('Salvar');
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  await findMessage('Item adicionado à lista com sucesso');
  expect(await holding(rice.modelId)).toEqual(['Churrasco']);
});

test('a customer without lists gets the form for a new one', async () => {
  await logInAs('joao@exemplo.com.br');
  await open(['12']);
  // Two characters are one too few, and the form validates while typing, so the message appears
  // without a press on the button.
  await userEvent.type(await screen.findByLabelText('Nome da lista'), 'ab');
  expect(screen.getByText('Informe ao menos 3 caracteres')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Salvar' })).toBeDisabled();
});

test('adding a product without a model id shows an error', async () => {
  await logInAs();
  // Without ids there are no placements, so `putOnLists` throws before it sends anything and shows
  // the general error.
  await open([]);
  expect(await screen.findByRole('checkbox', { name: /Churrasco/ })).not.toBeChecked();
  await tick(/Churrasco/);
  await press('Salvar');
  await findMessage(/^Um erro inesperado/);
});
