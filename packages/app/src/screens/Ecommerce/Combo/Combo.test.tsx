/*
 * Tests the combo screen against a gateway whose answers can be held back or made to fail. Each
 * test opens the screen through open and uses the returned control to steer the AddComboToCart
 * request or to count requests. They cover a double press, a failure, an answer that comes too
 * late and a combo that doesn't exist.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { Combo } from './Combo';

/**
 * The store is set and the customer logged in before the screen renders. Without an id the route
 * still opens, with id undefined.
 */
async function open(id?: string) {
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  await logInAs();
  await renderScreens({ combo: Combo }, { gateway, history: [{ name: 'combo', params: { id } }] });
  return gateway.control;
}

// One test switches to fake timers; left on, they would stop the clock for the tests after it.
afterEach(() => jest.useRealTimers());

test('two quick presses add the combo once', async () => {
  const control = await open('4');
  control.next({ operation: 'AddComboToCart', hold: true });
  const button = await screen.findByRole('button', { name: 'Adicionar combo ao carrinho' });
  // Calling the handler directly lets both presses run inside one act, with the same handler from
  // before any new render.
  const press = () => button.props.onClick({ nativeEvent: {} });
  // the second comes before the button shows that it is busy
  await act(async () => {
    press();
    press();
  });
  await waitFor(() => expect(control.requests({ operation: 'AddComboToCart' })).toHaveLength(1));
  control.release();
  await screen.findByText('Combo adicionado ao carrinho');
  // Counted again after the release, as a second request might have come after the first count.
  expect(control.requests({ operation: 'AddComboToCart' })).toHaveLength(1);
  await screen.findByLabelText(/^Carrinho: .* 4 itens$/);

  // this combo has no description
  expect(screen.queryByText('Informações adicionais')).toBeNull();
});

test('a combo that cannot be added says so', async () => {
  const control = await open('1');
  control.next({ operation: 'AddComboToCart', error: { message: 'Fora do ar' } });
  await userEvent.press(await screen.findByRole('button', { name: 'Adicionar combo ao carrinho' }));
  expect(await screen.findByText(/Um erro inesperado aconteceu/)).toBeOnTheScreen();
});

test('a combo that takes too long asks to check the cart, which shows it once it is there', async () => {
  const control = await open('4');
  const button = await screen.findByRole('button', { name: 'Adicionar combo ao carrinho' });
  control.next({ operation: 'AddComboToCart', hold: true });
  // Faked only once the button is there. The three exceptions stay real, so work queued through
  // them runs without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await userEvent.press(button);
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(await screen.findByText(/^Não sabemos se tudo entrou no carrinho/)).toBeOnTheScreen();
  // The answer is still held for 4 more seconds after the message, and only then released, so the
  // cart fills after the customer was told to check it.
  await act(() => jest.advanceTimersByTimeAsync(4000));
  control.release();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(await screen.findByLabelText(/^Carrinho: .* 4 itens$/)).toBeOnTheScreen();
});

// Without an id nothing is requested; an unknown id costs one request. Both end in the same text.
test.each([undefined, 'none'])('there is no combo %s', async (id) => {
  const control = await open(id);
  await screen.findByText('Não encontramos este combo');
  expect(control.requests({ operation: 'Combo' })).toHaveLength(id ? 1 : 0);
});
