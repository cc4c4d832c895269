/*
 * Runs the real `push` against a small imitation of the phone. `mockPhone` holds the handlers that
 * `push` registers, and the tests deliver messages or presses through them and look at what was
 * reported or shown. Its state is shared by the tests.
 */
import type { NotificationBehavior, NotificationRequest, NotificationResponse } from 'expo-notifications';

type Arrival = { request: NotificationRequest };

/** The phone: it tells the app about messages and presses, and displays what the app lets it display. */
const mockPhone = {
  decide: async (_arrival: Arrival) => ({}) as NotificationBehavior,
  arrive: (_arrival: Arrival) => {},
  press: [] as ((response: NotificationResponse) => void)[],
  lastPress: null as NotificationResponse | null,
  shown: [] as NotificationRequest[],
};
/**
 * The listener hears of a message first, then the handler decides whether the phone shows it. Both
 * happen for pushed messages and for the app's own.
 */
async function mockDeliver(request: NotificationRequest) {
  mockPhone.arrive({ request });
  const { shouldShowBanner } = await mockPhone.decide({ request });
  if (shouldShowBanner) mockPhone.shown.push(request);
}
jest.mock('expo-notifications', () => ({
  setNotificationHandler(handler: { handleNotification: typeof mockPhone.decide }) {
    mockPhone.decide = handler.handleNotification;
  },
  addNotificationReceivedListener(listener: typeof mockPhone.arrive) {
    mockPhone.arrive = listener;
  },
  // Listeners are collected rather than replaced, because `onPress` and `onOpen` each add one and
  // both hear of every press.
  addNotificationResponseReceivedListener: (listener: never) => mockPhone.press.push(listener),
  getLastNotificationResponse: () => mockPhone.lastPress,
  clearLastNotificationResponse() {
    mockPhone.lastPress = null;
  },
  // The app's own notifications take the same way as pushed ones, but their trigger has no type
  // "push".
  scheduleNotificationAsync: (request: NotificationRequest) => mockDeliver({ ...request, identifier: 'own' }),
}));

/**
 * Required here, not imported: loading the module registers its handler at once, and `mockPhone`
 * must exist by then.
 */
const { push }: typeof import('.') = require('.');

const text = { title: 'Ofertas', body: 'Só hoje' };
const data = { action: '{"type":"ActionSearch"}' };
const request = (content: object, trigger: object) =>
  ({ identifier: 'pushed', content, trigger: { type: 'push', ...trigger } }) as NotificationRequest;
const pushed = request({ ...text, data }, {});

test.each([
  ['Android', pushed],
  ['iOS', request({ ...text, data: null }, { payload: data })],
])(
  'a message that arrives on %s while the app is open is shown only once, by the app',
  async (_, message) => {
    const received = jest.fn();
    push.onMessage(received);
    mockPhone.shown = [];
    await mockDeliver(message);
    expect(received.mock.calls).toEqual([[{ ...text, data }]]);
    expect(mockPhone.shown).toEqual([]);

    // This one is displayed and the listener stays silent; otherwise showing a message would
    // report it again, without end.
    await push.show({ ...text, data });
    expect(mockPhone.shown).toMatchObject([
      { content: { ...text, data }, trigger: { channelId: 'default' } },
    ]);
    expect(received).toHaveBeenCalledTimes(1);
  },
);

test('a press is reported once, separately for messages shown by the app and by the phone', () => {
  const [onPress, onOpen] = [jest.fn(), jest.fn()];
  const pressOn = (pressed: NotificationRequest) =>
    ({ notification: { request: pressed } }) as NotificationResponse;
  // Set before `onOpen` is called, since that reads the last press while registering, as when a
  // press has started the app.
  mockPhone.lastPress = pressOn(pushed);
  push.onPress(onPress);
  push.onOpen(onOpen);
  expect(onOpen.mock.calls).toEqual([[{ id: 'pushed', data }]]);
  expect(mockPhone.lastPress).toBeNull();

  // Without a push trigger the press belongs to `onPress`; the `onOpen` listener hears it too and
  // ignores it.
  for (const tell of mockPhone.press) tell(pressOn({ ...pushed, identifier: 'own', trigger: null }));
  expect(onPress.mock.calls).toEqual([[{ id: 'own', data }]]);
  for (const tell of mockPhone.press) tell(pressOn(pushed));
  // Once for the press that was waiting, once for the one just told.
  expect(onOpen).toHaveBeenCalledTimes(2);
  expect(onPress).toHaveBeenCalledTimes(1);
});
