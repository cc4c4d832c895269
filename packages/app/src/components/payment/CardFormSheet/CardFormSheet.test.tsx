/*
 * Drives the card form from typed text to `onConfirm`, with a test gateway answering the card's
 * check. Each test begins with `open`, which starts the gateway, picks a store, logs in and
 * renders the sheet. Later calls of `rerender` change the props of that same mounted sheet, so
 * typed values outlive a change of payment method or a closed sheet. The outcome is read in two
 * places: the calls of the shared `onConfirm` mock, and the requests that the gateway has
 * recorded.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cacheHelper } from '~/client/cacheHelper';
import { GET_CARD_QUERY } from '~/client/localState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { CardFormSheet } from './CardFormSheet';

/**
 * Shared by all tests, so `open` resets it; without that, the call counts would include those of
 * the test before.
 */
const onConfirm = jest.fn();
/**
 * The store of props for each step: a test rerenders it with another type, closed, or without the
 * offer to save the card.
 */
const sheet = (type: 'credit_card' | 'debit_card', isOpen = true, saveCardEnabled = true) => (
  <CardFormSheet
    open={isOpen}
    type={type}
    installments={3}
    saveCardEnabled={saveCardEnabled}
    onClose={() => {}}
    onConfirm={onConfirm}
  />
);

/**
 * The store and the login come before the render, so the form already has both when it first
 * shows. The gateway is returned with the render's tools so that a test can hold answers and read
 * requests.
 */
async function open(type: 'credit_card' | 'debit_card') {
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  await logInAs();
  onConfirm.mockReset();
  return renderWithGateway(sheet(type), { gateway });
}

const type = (name: string, text: string) => fireEvent.changeText(screen.getByTestId(name), text);
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Avançar' }));

/** Finds messages and lists above the sheet too: an open sheet hides everything else from screen readers. */
const aboveSheet = { includeHiddenElements: true };

/**
 * The picker opens first, and its options are then awaited. An option's test ID is its label and
 * its index from zero, so the third of three ends in `-2`.
 */
async function payInThree() {
  await fireEvent.press(screen.getByTestId('installments'));
  await fireEvent.press(await screen.findByTestId('3x sem juros-2', aboveSheet));
}

/**
 * Types raw digits and leaves the slashes and dots to the masks. The letter in `12a3` has to
 * disappear: the first test expects the code `123`. The installments stay as they are, because
 * only `payInThree` changes them.
 */
async function fillIn(number: string) {
  await type('Informe o número do cartão', number);
  await type('Informe o nome impresso no cartão', 'Maria Oliveira');
  await type('Informe a validade do cartão', '1299');
  await type('Informe o CVV, o código de segurança', '12a3');
  await type('Informe o CPF do titular', '52998224725');
  await type('Informe a data de nascimento do titular', '12041988');
}

// Only the answer `INVALID` stops a card. After it the sheet stays open with the typed values, so
// a new number is enough for the second try.
test('a refused card can be corrected, and a card that can’t be checked is accepted', async () => {
  await open('credit_card');
  await fillIn('4000000000000002');
  await send();
  expect(await screen.findByText('O banco recusou este cartão', aboveSheet)).toBeOnTheScreen();
  expect(onConfirm).not.toHaveBeenCalled();

  await type('Informe o número do cartão', '4000000000000044');
  await payInThree();
  await send();
  await waitFor(() => expect(onConfirm).toHaveBeenCalledTimes(1));
  expect(onConfirm).toHaveBeenCalledWith({
    type: 'credit_card',
    installments: 3,
    card: expect.objectContaining({ cardNumber: '4000 0000 0000 0044', securityCode: '123' }),
  });
});

// A held answer stands for a slow check. The debit card is sent while the first check is still
// open, which works only if closing the sheet has freed the form for another send.
test('closing the sheet cancels the card’s check, and the next card doesn’t wait for it', async () => {
  const { rerender, gateway } = await open('credit_card');
  await fillIn('4111111111111111');
  // Has to be set before `send`, as it applies to the next `ValidateCard` request.
  gateway.control.next({ operation: 'ValidateCard', hold: true });
  await send();
  await rerender(sheet('credit_card', false));
  await rerender(sheet('debit_card'));
  // Nothing is typed again here: the values outlast the closing, since only a confirmed card
  // empties the form.
  await send();
  await waitFor(() => expect(onConfirm).toHaveBeenCalledTimes(1));
  gateway.control.release();
  // Gives the late answer time to arrive, so that the next line would notice a second
  // confirmation.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(onConfirm.mock.calls).toEqual([[expect.objectContaining({ type: 'debit_card' })]]);
});

// The box is ticked while it shows, then hidden by `saveCardEnabled` being false, so the first
// request must carry false. Confirming empties the form and unticks the box, which is why the
// second round fills in everything and presses it again.
test('only a box that shows can save a card', async () => {
  const { rerender, gateway } = await open('credit_card');
  await fillIn('4111111111111111');
  await fireEvent.press(screen.getByRole('checkbox', { name: /Salvar cartão/ }));
  await rerender(sheet('debit_card', true, false));
  await send();
  await waitFor(() => expect(onConfirm).toHaveBeenCalledTimes(1));
  await rerender(sheet('credit_card'));
  await fillIn('4111111111111111');
  await fireEvent.press(screen.getByRole('checkbox', { name: /Salvar cartão/ }));
  await send();
  await waitFor(() => expect(onConfirm).toHaveBeenCalledTimes(2));
  const sent = gateway.control.requests({ operation: 'ValidateCard' });
  expect(sent.map(({ variables }) => variables.saveCard)).toEqual([false, true]);
});

test('the card of this purchase is filled in again; a debit card is paid at once', async () => {
  const { rerender } = await open('credit_card');
  await fillIn('4111111111111111');
  await payInThree();
  await send();
  await waitFor(() => expect(onConfirm).toHaveBeenCalled());
  // Does the work of the sheet's owner: the form reads this cache entry when it opens, but doesn't
  // write it itself.
  cacheHelper.writeQuery(GET_CARD_QUERY, { cardResponse: onConfirm.mock.calls[0][0] });

  // Unmounts the sheet, so that the next one starts with an untouched form. One that is already
  // being edited would not take the card from the cache.
  await rerender(<></>);
  await rerender(sheet('debit_card'));
  expect(screen.getByTestId('Informe o número do cartão')).toHaveDisplayValue('4111 1111 1111 1111');
  await send();
  await waitFor(() => expect(onConfirm).toHaveBeenCalledTimes(2));
  // The cached card was paid in 3, but a debit card is confirmed with 1 whatever was chosen
  // before.
  expect(onConfirm.mock.calls[1][0]).toMatchObject({ installments: 1 });
});
