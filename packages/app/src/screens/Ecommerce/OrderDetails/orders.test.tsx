/*
 * Tests the list of orders, the details of an order and the Pix screen together, on a real
 * navigation stack and against a gateway opened for each test. `open` logs a customer in and
 * mounts the stack with a given history. The tests then press what a customer would press, and
 * steer the other side through `gateway.control`, which changes orders, makes answers fail or get
 * lost, and lists the requests. Time is moved with fake timers, and a return to the app is played
 * with turnTo.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { Animation } from '~/components/kit/Animation/Animation';
import { CART_QUERY } from '~/graphql/cart/cart';
import { changeAnswers } from '~/testing/leaveOut';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { turnTo } from '~/testing/turnTo';
import { OrderHistory } from '../OrderHistory/OrderHistory';
import { Pix } from '../Pix/Pix';
import { OrderDetails } from './OrderDetails';

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables only if
 * their names start with `mock`. The object is first touched when something is copied, and by then
 * it exists.
 */
const mockClipboard = { text: '' };
jest.mock('expo-clipboard', () => ({
  setStringAsync: async (text: string) => {
    mockClipboard.text = text;
    return true;
  },
}));

const Stack = createNativeStackNavigator();
const route = (name: string) => () => <Text>{`Rota ${name}`}</Text>;

let gateway: Gateway;
beforeEach(async () => {
  // Opened anew each time, because the tests change orders and queue failures.
  gateway = await openGateway();
  // The same store that `cartCount` asks about below.
  selectedStoreIdReactiveVar('101');
  jest.spyOn(console, 'warn').mockImplementation();
});
// Some tests switch to fake timers halfway; left in place, they would stall the waits of the next
// test.
afterEach(() => jest.useRealTimers());

/** Opens the last of these routes, with the others behind it. */
async function open(routes: { name: string; params?: object }[], username?: string) {
  // The login comes first, so the screens are mounted for a known customer. The state names no
  // index, so the navigator opens the last route; `tab_menu` lies at the bottom of each history.
  await logInAs(username);
  await renderWithGateway(
    <>
      <NavigationContainer initialState={{ routes: [{ name: 'tab_menu' }, ...routes] }}>
        <Stack.Navigator>
          <Stack.Screen name="tab_menu" component={route('tab_menu')} />
          <Stack.Screen name="cart" component={route('cart')} />
          <Stack.Screen name="orders" component={OrderHistory} />
          <Stack.Screen name="order_details" component={OrderDetails} />
          <Stack.Screen name="pix" component={Pix} />
        </Stack.Navigator>
      </NavigationContainer>
      <Animation ref={Animation.setRef} />
    </>,
    { gateway },
  );
}

/**
 * Waits until the button is there and takes the first match, as a name can occur twice: the button
 * for a reorder is both in the list of products and in the bar.
 */
const press = async (name: string | RegExp) =>
  userEvent.press((await screen.findAllByRole('button', { name }))[0]);
const asked = (operation: string) => gateway.control.requests({ operation });

test('the newest order stands apart while it is active, and a failed page can be loaded again', async () => {
  await open([{ name: 'orders' }]);
  expect(await screen.findByText('Amanhã - 08:00 às 10:00')).toBeOnTheScreen();
  const rows = screen.getAllByRole('link');
  expect(rows[0]).toHaveAccessibleName(/^Pedido número: 48172, .*Em separação.*Ver detalhes da compra$/);

  // Queued before the list reaches its end, so that the request for the next page is the one that
  // fails. The event is fired by hand, since a test has no layout to scroll through.
  gateway.control.next({ operation: 'Orders', error: { message: 'Fora do ar' } });
  await fireEvent(screen.getByTestId('orders'), 'endReached');
  await press('Tentar novamente');
  // The first page has to survive both the failure and the new attempt, as its first row is
  // pressed next.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Tentar novamente' })).toBeNull());

  await userEvent.press(rows[0]);
  expect(await screen.findByText('Retirada reagendada para:')).toBeOnTheScreen();
});

describe('an order is bought again', () => {
  const cartCount = async () =>
    (await client.query({ query: CART_QUERY, variables: { storeId: '101' } })).data!.cart!.quantityOfItems;
  const longAgo = { name: 'order_details', params: { id: '46561' } };

  test('even if its products add up to nothing, as in a cancelled one', async () => {
    // With a value of 0 there is no subtotal, so the list has no button and the one in the bar has
    // to stay.
    gateway.control.changeOrder({ account: 'pomarim', id: '46561', status: 'CANCELED', value: 0 });
    await open([longAgo]);
    await press('Recomprar produtos');
    expect(await screen.findByRole('button', { name: 'Sim' })).toBeOnTheScreen();
  });

  test('once, however often the button is pressed, and the customer learns what has changed', async () => {
    await open([longAgo]);
    await press('Recomprar produtos');
    const yes = await screen.findByRole('button', { name: 'Sim' });
    // Two presses on the same element, one right after the other. The second must not send another
    // request, which the count of `AddOrderItemsToCart` confirms at the end.
    await fireEvent.press(yes);
    await fireEvent.press(yes);
    await waitFor(() => expect(yes).not.toBeOnTheScreen());
    await userEvent.press(await screen.findByText('Sem estoque: 1 produto'));
    expect(screen.getByText('Manjericão maço')).toBeOnTheScreen();
    await press('Continuar');
    expect(await screen.findByText('Rota cart')).toBeOnTheScreen();
    expect(asked('AddOrderItemsToCart')).toHaveLength(1);
    // Polled, because the count may be up to date only some time after the cart has opened.
    await waitFor(async () => expect(await cartCount()).toBe(7));
  });

  test('once if only the answer gets lost, with a hint to check the cart; a refusal can be tried again', async () => {
    await open([longAgo]);
    // The answers are used up in this order. The first attempt is refused, so the message appears
    // and the question can be answered again. The second one reaches the shop but its answer is
    // lost, so the customer is taken to the cart with a hint.
    gateway.control.next({ operation: 'AddOrderItemsToCart', error: { message: 'Loja fechada' } });
    gateway.control.next({ operation: 'AddOrderItemsToCart', lose: true });
    await press('Recomprar produtos');
    await press('Sim');
    expect(await screen.findByText('Loja fechada')).toBeOnTheScreen();
    await press('Sim');
    expect(await screen.findByText('Rota cart')).toBeOnTheScreen();
    expect(screen.getByText(/^Não sabemos se tudo entrou no carrinho/)).toBeOnTheScreen();
    // The same 7 as after an undisturbed reorder: the products went in although no answer came
    // back, and they went in once.
    await waitFor(async () => expect(await cartCount()).toBe(7));
  });
});

test('an order that can’t be loaded says so, and an unpaid card payment has no button', async () => {
  const { control } = gateway;
  control.next({ operation: 'OrderDetails', error: { message: 'Fora do ar' } });
  await open([{ name: 'order_details', params: { id: '48191' } }], 'compras@padariaipe.com.br');
  await press('Tentar novamente');
  expect(await screen.findByText('Pagamento pendente')).toBeOnTheScreen();
  // The words are there as plain text but not as a button. They are looked for only after the
  // order has loaded, because a missing button would prove nothing before that.
  expect(screen.getByText('Falar com a loja')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Falar com a loja' })).toBeNull();
});

test.each([
  ['order_details', 'Itens da compra'],
  ['pix', 'Pagamento confirmado!'],
])(
  'an order that is missing in the answer can be asked for again, and then stays (%s)',
  async (name, text) => {
    // Read again at each answer, so switching it changes what the following answers contain:
    // `order` is null as long as it is false.
    let hasOrder = false;
    const isWaiting = changeAnswers((data) => ('order' in data && !hasOrder ? { order: null } : data));
    await open([{ name, params: { id: '48172' } }]);
    const again = await screen.findByRole('button', { name: 'Tentar novamente' });
    hasOrder = true;
    await userEvent.press(again);
    expect(await screen.findByText(text)).toBeOnTheScreen();

    // Now the order goes missing while it is already on the screen. The refresh after the return
    // to the app must not take it away.
    hasOrder = false;
    await turnTo('active');
    // Gives the app turns of 10 ms until `isWaiting` says no. The body runs once before the first
    // test of the condition, so the refresh has a chance to begin.
    do await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
    while (isWaiting());
    expect(screen.getByText(text)).toBeOnTheScreen();
  },
);

test('orders that were left open overnight show the right day and state', async () => {
  const tell = (id: string, status: 'IN_SEPARATION' | 'CANCELED') =>
    gateway.control.changeOrder({ account: 'pomarim', id, status });
  // Set before the screen opens, so the first answer already contains it.
  tell('48210', 'IN_SEPARATION');
  await open([{ name: 'orders' }]);
  expect(await screen.findByText('Amanhã - 08:00 às 10:00')).toBeOnTheScreen();

  const tomorrow = Date.now() + 24 * 60 * 60 * 1000;
  // Moves the date by one day but leaves the listed timers real, since the requests and the waits
  // of the test still depend on them.
  jest.useFakeTimers({
    now: tomorrow,
    doNotFake: ['setImmediate', 'setTimeout', 'nextTick', 'queueMicrotask'],
  });
  // Happens while the list is open, so only a refresh can bring it. The return to the app has to
  // do two things: turn "Amanhã" into "Hoje" for the new date, and fetch the new status.
  tell('48172', 'CANCELED');
  await turnTo('active');
  expect(await screen.findByText('Hoje - 08:00 às 10:00')).toBeOnTheScreen();
  expect(await screen.findByRole('link', { name: /^Pedido número: 48172, .*Cancelado/ })).toBeOnTheScreen();
});

test('what was paid outside the app counts as soon as the customer is back', async () => {
  // Keeps the payment page from being opened and records its address instead.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open([{ name: 'orders' }], 'compras@padariaipe.com.br');
  await press('Pagar com PicPay');
  const [page] = openURL.mock.calls[0];
  // Plays the customer who pays on that page: the recorded address is posted to the gateway, and
  // the app hears nothing of it until it is active again.
  await gateway.fetch(page, { method: 'POST' });
  await turnTo('active');
  expect(await screen.findByRole('button', { name: 'Acompanhar compra' })).toBeOnTheScreen();
});

describe('Pix', () => {
  const payment = { name: 'pix', params: { id: '48172' } };
  // Calling this with undefined stands for the payment in these tests: afterwards the Pix screen
  // reports it as confirmed.
  const tell = (status: 'AWAITING_PAYMENT' | undefined) =>
    gateway.control.changeOrder({ account: 'pomarim', id: '48172', status });
  // Runs after the outer `beforeEach`, which has opened the gateway, and before any screen is
  // mounted, so each test starts with an unpaid order.
  beforeEach(() => tell('AWAITING_PAYMENT'));

  test('a slow payment is found by the second check, and going back then doesn’t open the code again', async () => {
    await open([{ name: 'cart' }, payment]);
    await press('Copiar código');
    expect(mockClipboard.text).toMatch(/^000201.*br\.gov\.bcb\.pix/);
    expect(await screen.findByRole('button', { name: 'Código copiado' })).toBeOnTheScreen();

    // Switched on only once the screen has loaded. From here on `setTimeout` is faked too, so the
    // pauses of a check pass only when the test moves the clock.
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    await press('Já paguei');
    // Brackets the end of a check without a payment: after 9 s it is still running, and after 9 +
    // 1.5 = 10.5 s it has given up and says so.
    await act(() => jest.advanceTimersByTimeAsync(9_000));
    expect(screen.queryByText(/^Ainda não recebemos/)).toBeNull();
    await act(() => jest.advanceTimersByTimeAsync(1_500));
    expect(await screen.findByText(/^Ainda não recebemos/)).toBeOnTheScreen();

    await press('Já paguei');
    // The payment arrives after the button has been pressed, so the second check has to find it.
    tell(undefined);
    await act(() => jest.advanceTimersByTimeAsync(10_500));
    expect(await screen.findByText('Pagamento confirmado!')).toBeOnTheScreen();
    // After the confirmation the screen moves on to the details by itself. Going back from there
    // must skip both the code and the cart.
    await act(() => jest.advanceTimersByTimeAsync(3_000));
    await screen.findByText('Itens da compra');
    await userEvent.press(screen.getByTestId('backButton'));
    expect(await screen.findByText('Rota tab_menu')).toBeOnTheScreen();
  });

  // One history holds nothing but the Pix screen, the other has the cart and the details behind
  // it. In both, the way back from the details must end at the menu.
  test.each([
    ['IN_SEPARATION', 'Pagamento confirmado!', [payment]],
    [
      'CANCELED',
      'Cancelado',
      [
        { name: 'cart' },
        { name: 'order_details', params: { id: '48172', next: '/home' } },
        { name: 'pix', params: { id: '48172', back: 'true' } },
      ],
    ],
  ] as const)(
    'an order that needn’t be paid any more shows no code (%s)',
    async (status, outcome, history) => {
      // Copied because `as const` makes the history readonly, while `open` takes a mutable array.
      await open([...history]);
      // The code must have been visible first, or its absence further down would prove nothing.
      expect(await screen.findByText(/^000201/)).toBeOnTheScreen();
      gateway.control.changeOrder({ account: 'pomarim', id: '48172', status });
      await turnTo('active');
      expect(await screen.findByText(outcome)).toBeOnTheScreen();
      expect(screen.queryByText(/^000201/)).toBeNull();
      await press('Ver detalhes da compra');
      await screen.findByText('Itens da compra');
      await userEvent.press(screen.getByTestId('backButton'));
      expect(await screen.findByText('Rota tab_menu')).toBeOnTheScreen();
    },
  );

  test('a check that ends after the customer has gone back changes nothing', async () => {
    await open([{ name: 'order_details', params: { id: '48172' } }]);
    await press('Pagar com Pix');
    await screen.findByRole('button', { name: 'Copiar código' });
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    await press('Já paguei');
    // The details behind the Pix screen stay mounted with a back button of their own; the last one
    // belongs to the screen on top.
    await userEvent.press(screen.getAllByTestId('backButton').at(-1)!);
    tell(undefined);
    // Longer than the 10.5 s in which a check gives up, so one that is still running would have
    // ended by now.
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    expect(screen.queryByText('Pagamento confirmado!')).toBeNull();
    // The details still offer the payment, although the order has been paid meanwhile: the
    // abandoned check has neither navigated nor changed what they show.
    expect(screen.getByRole('button', { name: 'Pagar com Pix' })).toBeOnTheScreen();
  });
});
