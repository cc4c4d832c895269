/*
 * Checks the list of push messages inside a real stack navigator and the real provider, with a
 * test gateway behind them. The first test covers failing, retrying and an empty list; the second
 * covers dates and the way to an order. Messages are delivered to the gateway first and reach the
 * app with the login that follows.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { NotificationsProvider } from '~/contexts/notifications/NotificationsProvider';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { Notifications } from './Notifications';

const Stack = createNativeStackNavigator();
/**
 * Prints its route parameters, so that a test can read from the screen what it was opened with.
 */
const Order = ({ route }: { route: { params?: object } }) => <Text>{JSON.stringify(route.params)}</Text>;

const open = (gateway: Gateway) =>
  renderWithGateway(
    <NavigationContainer>
      <NotificationsProvider>
        <Stack.Navigator>
          <Stack.Screen name="notifications" component={Notifications} />
          <Stack.Screen name="order_details" component={Order} />
        </Stack.Navigator>
      </NotificationsProvider>
    </NavigationContainer>,
    { gateway },
  );

test('a failure isn’t shown as an empty list, and the messages can be loaded again', async () => {
  const gateway = await openGateway();
  // The high count lets repeated attempts fail as well, until the gateway is reset.
  const fail = () =>
    gateway.control.next({ operation: 'PushMessages', times: 1000, error: { message: 'Fora do ar' } });
  fail();
  await open(gateway);
  const button = await screen.findByRole('button', { name: 'Tentar novamente' });
  // The error must not pass for an empty list, which would tell customers that they have no
  // messages.
  expect(screen.queryByText(/^Nenhuma notificação/)).toBeNull();
  gateway.control.reset();
  await userEvent.press(button);
  expect(await screen.findByText('Nenhuma notificação por aqui.')).toBeOnTheScreen();

  // The list has loaded once by now, and a failure after the login must still show instead of that
  // earlier empty result.
  fail();
  await act(() => logInAs());
  expect(await screen.findByRole('button', { name: 'Tentar novamente' })).toBeOnTheScreen();
});

test('the list shows the day of each message, and a press opens the order that it is about', async () => {
  const gateway = await openGateway();
  await open(gateway);
  await screen.findByText('Nenhuma notificação por aqui.');

  // Yesterday, so the message is recent whenever the test runs.
  const day = new Date(Date.now() - 86_400_000).toISOString().slice(0, 10);
  // Half an hour before midnight and without a time zone: a conversion that added even one hour
  // would show the next day.
  const createdAt = `${day}T23:30:00`;
  const action = { __typename: 'ActionViewOrder', orderId: '17' } as const;
  gateway.control.deliver({ title: 'Sua compra saiu', body: 'Chega às 10h', createdAt, action });
  // The cast gets an action of another kind past the type check, to show that it doesn't become a
  // button.
  const search = { __typename: 'ActionSearch' } as never;
  gateway.control.deliver({ title: 'Pontos em dobro', body: 'Só hoje', createdAt, action: search });
  await act(() => logInAs());
  await screen.findByText('Pontos em dobro');
  // Takes the last two characters of the day, so one ending in 07 has to appear as "07" and three
  // letters, once for each message.
  expect(screen.getAllByText(new RegExp(`^${day.slice(-2)} [a-z]{3}$`))).toHaveLength(2);

  const buttons = screen.getAllByRole('button', { name: /Sua compra saiu|Pontos em dobro/ });
  expect(buttons).toHaveLength(1);
  await userEvent.press(buttons[0]);
  // The action's orderId arrives at the order screen under the name id.
  expect(await screen.findByText('{"id":"17"}')).toBeOnTheScreen();
});
