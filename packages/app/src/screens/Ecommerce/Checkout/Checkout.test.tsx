/*
 * Drives the checkout's real schedule, payment and summary screens against a gateway that each
 * test gets anew, and checks both what the customer sees and what was sent. A test fills the cart,
 * opens a step with its history, presses and types by accessible name or test ID, then reads the
 * route names and the recorded requests. Replies are queued through the gateway's control before
 * the press that needs them, because a queued failure or hold applies to the operation's next
 * request. The cart must be filled before a step is opened.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { DELIVERY_TYPE_QUERY } from '~/client/localState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { Animation } from '~/components/kit/Animation/Animation';
import { chooseAddress } from '~/contexts/session/login';
import { readSession } from '~/contexts/session/readSession';
import { EMPTY_CART_MUTATION } from '~/graphql/cart/emptyCart';
import { CREATE_CART_ORDER_MUTATION } from '~/graphql/checkout/createCartOrder';
import { putInCart } from '~/testing/putInCart';
import { readyToOrder } from '~/testing/readyToOrder';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { CartSummary } from './CartSummary/CartSummary';
import { PaymentMethod } from './PaymentMethod/PaymentMethod';
import { ScheduleDate } from './ScheduleDate/ScheduleDate';

/**
 * These stand in for the screens outside the three steps. The text lets a test wait for an
 * arrival, as with "Rota order_details".
 */
const route = (name: string) => () => <Text>{`Rota ${name}`}</Text>;
const screens = {
  tab_menu: route('tab_menu'),
  cart: route('cart'),
  checkout: ScheduleDate,
  checkout_payment_method: PaymentMethod,
  checkout_summary: CartSummary,
  order_details: route('order_details'),
  pix: route('pix'),
};
type RouteName = keyof typeof screens;
/**
 * The order matters: openStep takes this list up to the wanted step as the history, so going back
 * leads to the step before.
 */
const steps: RouteName[] = ['tab_menu', 'cart', 'checkout', 'checkout_payment_method', 'checkout_summary'];

let gateway: Gateway;
beforeEach(async () => {
  // The gateway's clock stands at noon on Monday 3 August 2026, which is why Wednesday's hours are
  // later shown as "Dia 5".
  const monday = new Date('2026-08-03T12:00:00-03:00');
  gateway = await openGateway('pomarim', { now: () => monday });
  selectedStoreIdReactiveVar('101');
  await logInAs();
  jest.spyOn(console, 'warn').mockImplementation();
  // The callback runs at once, so that what follows an animation needs no waiting.
  jest.spyOn(Animation, 'show').mockImplementation((_, options) => options?.callback?.());
});
afterEach(() => {
  // Some tests switch to fake timers and leave it to this hook to switch back, even when they fail
  // halfway.
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Opens a step, with the earlier steps behind it. */
async function openStep(name: RouteName) {
  client.writeQuery({ query: DELIVERY_TYPE_QUERY, data: { deliveryType: 'DELIVERY' } });
  // For "checkout", at index 2, the slice holds tab_menu, cart and checkout.
  const history = steps.slice(0, steps.indexOf(name) + 1).map((step) => ({ name: step }));
  const { navigation } = await renderScreens(screens, { gateway, history });
  // The caller gets a function instead of a list, because the routes must be read anew after each
  // press.
  return () => navigation.current!.getRootState()!.routes.map((entry) => entry.name);
}

/**
 * Waits until something matches, and takes the first match if there are several.
 */
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press((await screen.findAllByRole(role as 'button', { name }))[0]);
/**
 * Gives the variables of the operation's requests up to now, in the order they were sent, so it
 * has to be called again after each step.
 */
const sent = (operation: string) => gateway.control.requests({ operation }).map(({ variables }) => variables);

test('a card pays a delivery on Wednesday, and five presses make a single order', async () => {
  await putInCart('queijo minas', 2, '101');
  const routes = await openStep('checkout');
  await press('R$ 0,00 08:00 ~ 10:00, Quarta-feira', 'radio');
  await press('Avançar');

  await fireEvent.press(await screen.findByTestId('paymentType101-credit_card'));
  const fields = {
    'Informe o número do cartão': '4111111111111111',
    'Informe o nome impresso no cartão': 'Maria Oliveira',
    'Informe a validade do cartão': '1299',
    'Informe o CVV, o código de segurança': '123',
    'Informe o CPF do titular': '52998224725',
    'Informe a data de nascimento do titular': '12041988',
  };
  for (const [name, text] of Object.entries(fields))
    await fireEvent.changeText(screen.getByTestId(name), text);
  await fireEvent.press(screen.getByTestId('Avançar com este cartão'));

  expect(await screen.findByText('Quarta-feira - Dia 5\n08:00 ~ 10:00')).toBeOnTheScreen();
  expect(screen.getByText('Online - Cartão de crédito')).toBeOnTheScreen();
  const finish = screen.getByRole('button', { name: 'Finalizar compra' });
  // The presses follow each other without waiting for the order's answer, so the later ones meet
  // an order that may still be on its way.
  for (let count = 0; count < 5; count++) await fireEvent.press(finish);
  expect(await screen.findByText('Rota order_details')).toBeOnTheScreen();
  expect(sent('CreateCartOrder')).toMatchObject([
    { card: { cardNumber: '4111111111111111' }, installments: 1 },
  ]);
  // Both checkout steps and the summary have left the history, so going back from the order leads
  // to the cart and not to a finished purchase.
  expect(routes()).toEqual(['tab_menu', 'cart', 'order_details']);
});

/**
 * The general text, shown when a refusal has no message of its own that the customer should read.
 */
const failure = 'Não foi possível finalizar a compra. Tente novamente.';

// Each row holds the gateway's error, the text to expect and the step where the customer ends up.
// A code with a route of its own shows the general text and opens that route. The code CARD has
// none, so the gateway's message is shown, and its word "cartão" leads one step back, to the
// payment. With an empty message there is nothing to show or to search for that word, and without
// a code the message is ignored, so both stay on the summary.
test.each<[object, string, string]>([
  [{ exception: { code: 'ORDER_RETURN_TO_CART' } }, failure, 'cart'],
  [{ exception: { code: 'ORDER_RETURN_TO_SCHEDULE_DELIVERY' } }, failure, 'checkout'],
  [{ exception: { code: 'ORDER_RETURN_TO_PAYMENT' } }, failure, 'checkout_payment_method'],
  [{ exception: { code: 'ORDER_RETURN_TO_RESUME' } }, failure, 'checkout_summary'],
  [{ exception: { code: 'CARD' } }, 'Cartão recusado', 'checkout_payment_method'],
  [{ message: '', exception: { code: 'CARD' } }, failure, 'checkout_summary'],
  [{}, failure, 'checkout_summary'],
])('an order that is refused with %j', async (error, message, step) => {
  await readyToOrder();
  const routes = await openStep('checkout_summary');
  // The row is spread last, so its empty message replaces the default one.
  gateway.control.next({ operation: 'CreateCartOrder', error: { message: 'Cartão recusado', ...error } });
  await press('Finalizar compra');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  await waitFor(() => expect(routes().at(-1)).toBe(step));
  // A refusal is a definite answer, so the order isn't sent again by itself.
  expect(sent('CreateCartOrder')).toHaveLength(1);
});

test('what has changed on the customer’s other phone is shown before it is ordered', async () => {
  await readyToOrder();
  const routes = await openStep('checkout_summary');
  // The summary must have shown the first hours before they change, because the cart it shows
  // first is what counts as read.
  expect(await screen.findByText(/08:00 ~ 10:00/)).toBeOnTheScreen();
  await readyToOrder({ hours: '10:00' });
  await press('Finalizar compra');
  expect(await screen.findByText(/^Mudou na sua compra: agendamento\./)).toBeOnTheScreen();
  expect(screen.getByText(/10:00 ~ 12:00/)).toBeOnTheScreen();
  expect(sent('CreateCartOrder')).toEqual([]);
  // The first press made the new hours count as read, so the second finds no difference and
  // orders.
  await press('Finalizar compra');
  await waitFor(() => expect(routes()).toEqual(['tab_menu', 'cart', 'pix']));
});

test('a card that a reload has lost is asked for again before anything is sent', async () => {
  // The cart says credit card, but no card has been entered in this test, just as after a reload.
  // The order stops at the missing card, before it is placed.
  await readyToOrder({ payment: 'credit_card' });
  const routes = await openStep('checkout_summary');
  await press('Finalizar compra');
  expect(await screen.findByText(/^Informe o cartão de novo/)).toBeOnTheScreen();
  expect(routes().at(-1)).toBe('checkout_payment_method');
  expect(sent('CreateCartOrder')).toEqual([]);
});

// The last column counts all CreateCartOrder requests. The 1 is the other tab's own order, so the
// press on the summary must add none.
test.each([
  ['emptied', 'cart', EMPTY_CART_MUTATION, 0],
  ['ordered', 'pix', CREATE_CART_ORDER_MUTATION, 1],
])('a cart that was %s in another tab leads to the %s', async (_, route, mutation, orders) => {
  await readyToOrder();
  const routes = await openStep('checkout_summary');
  await screen.findByRole('button', { name: 'Finalizar compra' });
  // The orders from before the purchase must be known first. If the other tab ordered earlier than
  // that, its order would count as a former one and not be recognised as this purchase.
  await waitFor(() => expect(sent('Orders')).toHaveLength(1));
  await client.mutate({ mutation, variables: { storeId: '101', sessionId: '' } });
  await press('Finalizar compra');
  await waitFor(() => expect(routes().at(-1)).toBe(route));
  // An empty cart is dealt with before the comparison with what was read, so it isn't reported as
  // a change.
  expect(screen.queryByText(/^Mudou na sua compra/)).toBeNull();
  expect(sent('CreateCartOrder')).toHaveLength(orders);
});

test('a full cart can be sent again though nobody can look for the first order', async () => {
  await readyToOrder();
  const routes = await openStep('checkout_summary');
  // The search for an earlier order fails throughout. That doesn't block a full cart, because the
  // order goes on as if nothing had been found.
  gateway.control.next({ operation: 'Orders', times: 99, status: 500 });
  gateway.control.next({ operation: 'CreateCartOrder', status: 500 });
  // The time limits pass quickly with fake timers, while the three exceptions stay real so that
  // pending promises and replies can still proceed.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await press('Finalizar compra');
  const seconds = { timeout: 20_000 };
  expect(await screen.findByText(/^Ainda não sabemos/, {}, seconds)).toBeOnTheScreen();
  await press('Finalizar compra');
  await waitFor(() => expect(routes().at(-1)).toBe('pix'), seconds);
  // The first request ended without a known outcome, and the second press sent another because the
  // cart was still full.
  expect(sent('CreateCartOrder')).toHaveLength(2);
});

const unanswered = /^Não houve resposta/;

// Each row holds the step, the operation that gets no answer, the test ID of the button that
// starts it, and the message to expect.
test.each<[RouteName, string, string, RegExp]>([
  ['checkout', 'SaveCartDeliverySchedule', 'advance', unanswered],
  ['checkout_payment_method', 'SaveCartOnlinePaymentMethod', 'paymentType101-pix', unanswered],
  ['checkout_summary', 'Cart', 'advance', /^Não foi possível finalizar a compra/],
])('at %s a stuck %s shows a message, and can be tried again', async (step, operation, button, message) => {
  const choose = async () => fireEvent.press(await screen.findByTestId(button));
  await readyToOrder();
  const routes = await openStep(step);
  // These are other hours than the 08:00 that readyToOrder leaves in the cart.
  if (step === 'checkout') await press(/10:00 ~ 12:00, Quarta-feira/, 'radio');
  gateway.control.next({ operation, hold: true, times: 2 });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await choose();
  // The limit is pinned from both sides: nothing is shown after 19 seconds, and the message is
  // there after 20.
  await act(() => jest.advanceTimersByTimeAsync(19_000));
  expect(screen.queryByText(message)).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText(message)).toBeOnTheScreen();

  // The late answers arrive now. They must not move the customer on, since the message has already
  // said that the step failed.
  gateway.control.release();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(routes().at(-1)).toBe(step);
  await choose();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(routes().at(-1)).not.toBe(step);
});

test('hours that have just filled up can’t be chosen any more', async () => {
  await putInCart('queijo minas', 2, '101');
  const routes = await openStep('checkout');
  await press(/10:00 ~ 12:00, Quarta-feira/, 'radio');
  // The hours fill up after they were chosen, and the screen learns of it only when it tries to
  // save them.
  gateway.control.change({ account: 'pomarim', fullHours: ['10:00'] });
  expect(screen.queryByText('Escolha um horário')).toBeNull();
  await press('Avançar');
  expect(await screen.findByText(/^Este horário acabou de ser preenchido/)).toBeOnTheScreen();
  const hours = await screen.findByRole('radio', { name: /10:00 ~ 12:00, Quarta-feira/ });
  // The refusal has brought the new hours and dropped the choice, so the customer must choose
  // again before going on.
  expect(hours).toBeDisabled();
  expect(hours).not.toBeChecked();
  expect(screen.getByText('Escolha um horário')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Avançar' })).toBeDisabled();
  expect(routes().at(-1)).toBe('checkout');
});

test('the number for the invoice, the remark and the device go with the order', async () => {
  gateway.control.change({ account: 'pomarim', store: { useClearSale: true } });
  await readyToOrder();
  const routes = await openStep('checkout_summary');
  await press('CPF/CNPJ: 529.982.247-25');
  // The check digits are wrong: the first nine digits give a weighted sum of 90, and 900 modulo 11
  // is 9, not the 4 that was typed.
  await fireEvent.changeText(screen.getByTestId('documentInput'), '11122233344');
  await press('Salvar');
  expect(await screen.findByText('CPF ou CNPJ inválido.')).toBeOnTheScreen();
  await press('Fechar');
  await press('CPF/CNPJ: 529.982.247-25');
  // The refused number is still there when the sheet opens again, so that it can be corrected.
  expect(screen.getByTestId('documentInput')).toHaveDisplayValue('111.222.333-44');
  // Here the check digits fit: the sum is 162, and 1620 modulo 11 is 3, the tenth digit.
  await fireEvent.changeText(screen.getByTestId('documentInput'), '11144477735');
  await press('Salvar');

  await press('Adicionar observação');
  await fireEvent.changeText(await screen.findByTestId('remarkInput'), 'na portaria');
  await press('Salvar');
  // The remark is saved before the order is created, so this refusal keeps the order from being
  // sent.
  gateway.control.next({ operation: 'SaveCartRemarks', error: { message: 'Esta loja não tem portaria' } });
  await press('Finalizar compra');
  expect(await screen.findByText('Esta loja não tem portaria')).toBeOnTheScreen();
  gateway.control.next({ operation: 'CreateCartOrder', error: { message: 'Agora não' } });
  await press('Finalizar compra');
  expect(await screen.findByText(failure)).toBeOnTheScreen();

  await press('Editar observação');
  await fireEvent.changeText(await screen.findByTestId('remarkInput'), '');
  await press('Salvar');
  await press('Finalizar compra');
  await waitFor(() => expect(routes().at(-1)).toBe('pix'));
  // The remark goes out with each attempt, and also when it has been emptied.
  expect(sent('SaveCartRemarks')).toMatchObject(
    ['na portaria', 'na portaria', ''].map((remarks) => ({ remarks })),
  );
  // Index 1 is the third press: the first never got as far as this request, and the second was
  // refused.
  expect(sent('CreateCartOrder')[1]).toMatchObject({
    receiptDocumentNo: '111.444.777-35',
    sessionId: expect.stringMatching(/^[\da-f-]{36}$/),
    card: null,
  });
});

test('an address that was typed before the login is neither the invoice’s nor the delivery’s', async () => {
  gateway.control.change({ account: 'pomarim', store: { requireAddressOnReceipt: true } });
  await readyToOrder();
  await openStep('checkout_summary');
  await screen.findByText(/08:00 ~ 10:00/);
  // An empty id marks an address that the customer's account doesn't hold.
  await act(async () => void chooseAddress({ ...readSession().consumer!.addresses[0], id: '' }));
  expect(await screen.findByText('Selecione um endereço')).toBeOnTheScreen();
  await waitFor(() => expect(sent('SaveCartDeliveryType')).toHaveLength(2));
  expect(sent('SaveCartDeliveryType')[1]).not.toHaveProperty('addressId');
  await press('Finalizar compra');
  await press('Finalizar compra');
  // The array has one element, so this also checks that the two presses made a single order.
  await waitFor(() => expect(sent('CreateCartOrder')).toMatchObject([{ receiptAddress: null }]));
});

test('products that the freight doesn’t take must be removed before the next step', async () => {
  await putInCart('queijo minas', 2, '101');
  await putInCart('melancia', 1, '101');
  await openStep('checkout');
  await press('R$ 0,00 08:00 ~ 10:00, Quarta-feira', 'radio');
  expect(screen.getByText('• Melancia')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Avançar' })).toBeDisabled();
  await press('Remover produtos');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Avançar' })).toBeEnabled());
  expect(screen.queryByText('• Melancia')).toBeNull();
});

test('a chosen freight is dropped if it isn’t offered any more', async () => {
  await putInCart('queijo minas', 8, '101');
  await openStep('checkout');
  await press('Caminhão da loja', 'radio');
  await press(/09:00 ~ 12:00, Quarta-feira/, 'radio');
  // The delivery type changes in the cache while a freight and its hours are chosen, as if it were
  // switched elsewhere in the app.
  await act(async () => {
    client.writeQuery({ query: DELIVERY_TYPE_QUERY, data: { deliveryType: 'PICK_UP' } });
  });
  await press(/08:00 ~ 10:00, Quarta-feira/, 'radio');
  // A freight left over from the delivery would keep the new hours from being enough.
  expect(screen.getByRole('button', { name: 'Avançar' })).toBeEnabled();
});

test('an empty cart leads home', async () => {
  await putInCart('melancia', 2, '101');
  const routes = await openStep('checkout');
  // The melon is the only product, so removing it empties the cart, and the whole checkout leaves
  // the history.
  await press('Remover produtos');
  await waitFor(() => expect(routes()).toEqual(['tab_menu']));
});

test('change is asked for with cash only', async () => {
  await readyToOrder();
  await openStep('checkout_payment_method');
  await press('Na entrega', 'tab');
  await fireEvent.press(await screen.findByTestId('paymentType101-dinheiro'));
  await fireEvent.changeText(screen.getByTestId('changePaymentInput'), '50,00');
  await press('Continuar');
  expect(await screen.findByText('O valor não pode ser menor que o total da compra.')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByTestId('changePaymentInput'), '100,00');
  await press('Continuar');
  expect(await screen.findByText('Na entrega - Dinheiro')).toBeOnTheScreen();
  expect(screen.queryByText(/^O valor não pode ser menor/)).toBeNull();

  await press('Voltar');
  await press('Na entrega', 'tab');
  await fireEvent.press(await screen.findByTestId('paymentType101-cheque'));
  expect(await screen.findByText('Na entrega - Cheque')).toBeOnTheScreen();
  // The 50 was refused on the screen and never sent. The cheque sends 0, so the 100 asked for with
  // cash doesn't stay behind.
  expect(sent('SaveCartOfflinePaymentMethod')).toMatchObject([{ changeFor: 100 }, { changeFor: 0 }]);
});
