/*
 * Runs the address screen against a test gateway and compares what the customer sees at once with
 * what remains after the gateway has answered. Two things are told apart throughout: the main
 * address, which is saved with the customer, and the chosen one, which is read from the client's
 * local state.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { ADDRESS_QUERY } from '~/client/localState';
import { chooseAddress } from '~/contexts/session/login';
import { readSession } from '~/contexts/session/readSession';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { MyAddresses } from './MyAddresses';

/**
 * Replaced before each test, so that queued delays and errors don't reach the next one.
 */
let gateway: Gateway;
beforeEach(async () => {
  gateway = await openGateway();
  await logInAs();
  await renderScreens({ my_addresses: MyAddresses }, { gateway });
  // Waits for the loaded addresses, since the tests go on to press rows by their index.
  await screen.findByText(/Jatobás/);
});

const rows = () => screen.getAllByRole('radio');
/**
 * Opens the sheet for the address at this index.
 */
const manage = async (index: number) => {
  const buttons = await screen.findAllByRole('button', { name: /^Editar ou excluir o endereço: Rua/ });
  await userEvent.press(buttons[index]);
};
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const chosen = () => client.readQuery({ query: ADDRESS_QUERY })?.address;
/**
 * `act` lets the mounted components take in the change before the test continues.
 */
const chooseSecond = () =>
  act(async () => void chooseAddress(readSession().consumer!.addresses.find(({ main }) => !main)!));

test('the address pressed last becomes the main one, and a refusal restores the one before', async () => {
  // The delay keeps the first request under way while the other two presses arrive. The row must
  // be checked after each press nevertheless.
  gateway.control.next({ operation: 'UpdateConsumerAddress', delay: 300 });
  for (const index of [1, 0, 1]) {
    await userEvent.press(rows()[index]);
    expect(rows()[index]).toBeChecked();
  }
  await screen.findByText('O endereço principal foi alterado com sucesso');
  await waitFor(() =>
    expect(readSession().consumer?.addresses.map(({ main }) => main)).toEqual([false, true]),
  );

  // The refused press shows at first, then the reload brings the saved state back and row 1 is
  // checked again.
  gateway.control.next({ operation: 'UpdateConsumerAddress', error: { message: 'Agora não' } });
  await userEvent.press(rows()[0]);
  await screen.findByText('Agora não');
  await waitFor(() => expect(rows()[1]).toBeChecked());
});

test('the main address can’t be deleted, and replaces the chosen one when that is deleted', async () => {
  await manage(0);
  expect(screen.getByText('Não é possível deletar o endereço principal.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Excluir' })).toBeDisabled();
  await press('Fechar');

  // The chosen address is now the one to be deleted, which is what makes the deletion look for a
  // replacement.
  await chooseSecond();
  const exception = { name: 'InvalidDeletionAddressError' };
  // The first deletion is refused, so the hidden row must return and the chosen address must stay.
  gateway.control.next({ operation: 'DeleteConsumerAddress', error: { message: '', exception } });
  await manage(1);
  await press('Excluir');
  await screen.findByText('Você precisa possuir um endereço');
  await waitFor(() => expect(rows()).toHaveLength(2));
  expect(chosen()?.main).toBe(false);

  await manage(1);
  await press('Excluir');
  await waitFor(() => expect(rows()).toHaveLength(1)); // hidden until the sheet has closed
  await screen.findByText('O endereço foi excluído com sucesso');
  expect(chosen()?.main).toBe(true);
  expect(readSession().consumer?.addresses).toHaveLength(1);
});
