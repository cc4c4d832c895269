/*
 * Runs the notifications provider inside a navigation container, against a test gateway and a
 * mocked phone. The provider hands its listeners to `mockPhone`, and the tests call these to play
 * an arriving message or a press. What follows is checked in three places: the route shown, the
 * text that `Messages` renders, and the requests that the gateway has recorded. `openApp` returns
 * only when a screen is open, so a test can navigate right after it.
 */
import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking, Text } from 'react-native';
import type { PressedNotification, PushContent } from '~/platform/push/types';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { debounceTime } from '~/utils/debounceTime';
import { useApp } from '../app/AppProvider';
import { NotificationsProvider, useNotifications } from './NotificationsProvider';

/**
 * Shared by all tests, as the mocked module reads it at each call. `receive` and `press` do
 * nothing until the provider subscribes and replaces them.
 */
const mockPhone = {
  isAllowed: true,
  /** The notification whose press started the app. */
  opened: undefined as PressedNotification | undefined,
  show: jest.fn(async (_message: PushContent) => {}),
  clear: jest.fn(async () => {}),
  receive: (_message: PushContent) => {},
  press: (_notification: PressedNotification) => {},
};
jest.mock('~/platform/push', () => ({
  push: {
    askPermission: async () => mockPhone.isAllowed,
    readToken: async () => 'device-token',
    show: (message: PushContent) => mockPhone.show(message),
    clear: () => mockPhone.clear(),
    onMessage(listener: typeof mockPhone.receive) {
      mockPhone.receive = listener;
      return () => {};
    },
    onPress(listener: typeof mockPhone.press) {
      mockPhone.press = listener;
      return () => {};
    },
    onOpen(listener: typeof mockPhone.press) {
      // Calls the listener at once, while the app may still have no screens. That makes the
      // provider's waiting for them part of the test.
      if (mockPhone.opened) listener(mockPhone.opened);
      return () => {};
    },
  },
}));

const email = 'maria@exemplo.com.br';
const message = { title: 'Sua compra saiu', body: 'Chega às 10h' };
const toOrder = JSON.stringify({ type: 'ActionViewOrder', orderId: 17 });

/**
 * Two nested navigators, because `whenScreensOpen` takes the route name `main_stack` to mean that
 * no inner screen exists yet.
 */
const Outermost = createNativeStackNavigator();
const Stack = createNativeStackNavigator();
const Blank = () => null;

/** The app's screens exist only after the configuration has arrived. */
const Screens = () =>
  useApp().configuration && (
    <Stack.Navigator>
      {['home', 'order_details', 'product_details', 'combo', 'search'].map((name) => (
        <Stack.Screen key={name} name={name} component={Blank} />
      ))}
    </Stack.Navigator>
  );

function Messages() {
  const { notifications, unreadNotificationsCount, onMarkAllPushMessagesAsRead } = useNotifications();
  return (
    <Text onPress={onMarkAllPushMessagesAsRead}>
      {`${unreadNotificationsCount} of ${notifications.length} unread`}
    </Text>
  );
}

async function openApp() {
  const gateway = await openGateway();
  const container = createRef<NavigationContainerRef<ParamListBase>>();
  const ui = (
    <NavigationContainer ref={container}>
      <NotificationsProvider>
        <Messages />
        <Outermost.Navigator screenOptions={{ headerShown: false }}>
          <Outermost.Screen name="main_stack" component={Screens} />
        </Outermost.Navigator>
      </NotificationsProvider>
    </NavigationContainer>
  );
  await renderWithGateway(ui, { gateway });
  const shown = () => container.current?.getCurrentRoute();
  // Until the configuration arrives, the current route is `main_stack` itself; afterwards it is
  // the first inner screen, `home`.
  await waitFor(() => expect(shown()?.name).not.toBe('main_stack'));
  return {
    ...gateway,
    shown,
    count: (operation: string) => gateway.control.requests({ operation }).length,
    clicks: () =>
      gateway.control
        .requests({ operation: 'TrackUserClick' })
        .map(({ variables }) => variables.userClickInfo),
  };
}

beforeEach(() => {
  // `clearAllMocks` resets only the recorded calls, so the plain fields need resetting by hand.
  Object.assign(mockPhone, { isAllowed: true, opened: undefined });
  jest.clearAllMocks();
});

test('an incoming message is shown once and listed, and a press opens the order that it is about', async () => {
  const { control, shown, count, clicks } = await openApp();
  await act(() => logInAs());
  await waitFor(() => expect(count('AddUserPushToken')).toBe(1));
  // Registering the token is followed by a refetch. It has to be sent before the requests are
  // counted, or it would be taken for the one that the message causes.
  await act(async () => {});
  const before = count('PushMessages');

  control.deliver({ email, ...message });
  control.deliver({ email, title: 'Bem-vinda', body: '', read: undefined }); // isn't counted as unread
  const pushed = { ...message, data: { action: toOrder } };
  await act(async () => mockPhone.receive(pushed));
  await screen.findByText('1 of 2 unread');
  expect(mockPhone.show.mock.calls).toEqual([[pushed]]);
  // One more request than before: receiving a message refetches the list once.
  expect(count('PushMessages')).toBe(before + 1);

  await act(async () => mockPhone.press({ id: 'shown-1', data: pushed.data }));
  // The payload holds the number 17; `readAction` turns it into text.
  expect(shown()).toMatchObject({ name: 'order_details', params: { id: '17' } });
  await waitFor(() =>
    expect(clicks()).toEqual([{ click_target_id: 'shown-1', click_target_type: 'NOTIFICATION' }]),
  );
});

test.each([
  [true, 'order_details'],
  [false, 'home'],
])(
  'with notifications allowed: %s, the notification that starts the app opens "%s"',
  async (isAllowed, name) => {
    Object.assign(mockPhone, { isAllowed, opened: { id: 'tray-1', data: { action: toOrder } } });
    const { shown, count, clicks } = await openApp();

    // The token is registered even when notifications are refused, so this wait works for both
    // rows.
    await waitFor(() => expect(count('AddUserPushToken')).toBe(1));
    expect(shown()?.name).toBe(name);
    // The notification that starts the app is handed over as its action only, without its id, so
    // the click is tracked with the default target id. When notifications are refused, the
    // provider never listens for it and no click is tracked.
    expect(clicks().map((click) => Object(click).click_target_id)).toEqual(isAllowed ? [''] : []);
  },
);

test('payloads that are missing, broken, unknown or hostile open nothing', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const { shown } = await openApp();
  const press = (action: unknown) => act(async () => mockPhone.press({ id: '', data: { action } }));

  // None of these gets past `readAction`: they aren't valid JSON, or they parse to something other
  // than a plain object. The last one is an object instead of text, which `String` turns into
  // "[object Object]".
  for (const action of [undefined, null, '', '{', 'null', '[]', '"ActionSearch"', { type: 'ActionSearch' }])
    await press(action);
  // These do parse to objects, so it is up to the code that runs the action to open nothing.
  // Fields of a wrong type, such as the list `['17']`, have become undefined by then.
  for (const action of [
    {},
    { type: 'ActionTeleport', to: 'https://pomarim.example' },
    { type: '__proto__' },
    { type: 'ActionInternalPage', to: '/cart' },
    { type: 'ActionViewProduct' },
    { type: 'ActionViewProduct', productId: { $ne: '' } },
    { type: 'ActionViewOrder', orderId: ['17'] },
    { type: 'ActionExternalLink' },
    { type: 'ActionExternalLink', to: 'javascript:alert(1)' },
    { type: 'ActionExternalLink', to: 'intent://scan/#Intent;scheme=zxing;end' },
  ])
    await press(JSON.stringify(action));
  expect(shown()?.name).toBe('home');
  expect(openURL).not.toHaveBeenCalled();

  // Shows that a press does reach `openURL`. Without this, the checks above would also pass if
  // presses had no effect at all.
  await press('{"type":"ActionExternalLink","to":"https://pomarim.example"}');
  expect(openURL).toHaveBeenCalledWith('https://pomarim.example');
});

test('two presses mark all messages as read with one request, and a refusal shows them as unread again', async () => {
  const { control, count } = await openApp();
  control.deliver({ email, ...message });
  await act(() => logInAs());
  await screen.findByText('1 of 1 unread');

  /** Presses twice, one second apart, while another delayed call is waiting. */
  async function markAllTwice() {
    jest.useFakeTimers();
    const markAll = () => act(async () => screen.getByText('1 of 1 unread').props.onPress());
    await markAll();
    jest.advanceTimersByTime(1000);
    await markAll();
    // Uses no key, unlike the marking, and must not displace it.
    debounceTime(() => {}, 5000);
    // The second press restarts the two seconds. Counted from the first press, the request would
    // have gone out 1000 ms after the second; here the message is still unread at 1999 ms and
    // changes at 2000 ms.
    jest.advanceTimersByTime(1999);
    expect(screen.getByText('1 of 1 unread')).toBeOnTheScreen();
    jest.advanceTimersByTime(1);
    jest.useRealTimers();
    await screen.findByText('0 of 1 unread');
  }

  // The delay leaves time to see the optimistic "0 of 1 unread" before the refusal takes it back.
  control.next({ operation: 'MarkAllPushMessagesAsRead', delay: 100, error: { message: 'Not now' } });
  await markAllTwice();
  await screen.findByText('1 of 1 unread');

  await markAllTwice();
  expect(count('MarkAllPushMessagesAsRead')).toBe(2);
  // Each of the four presses clears the phone at once, while each pair of presses sends one
  // request.
  expect(mockPhone.clear).toHaveBeenCalledTimes(4);
});
