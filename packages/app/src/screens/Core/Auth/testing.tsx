/*
 * Supplies the login tests with a small navigator around the real login screen and with helpers to
 * operate it. The other routes all share one plain component that prints who is logged in and
 * where, so that a test can check the outcome of a login from a single string. A test opens the
 * login first, then gives a name and presses buttons; each helper waits for its element, so no
 * extra waiting is needed between the steps.
 */
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { renderWithGateway } from '~/testing/renderWithGateway';
import { AuthScreen } from './Auth';

const Stack = createNativeStackNavigator();

/** Shows the customer's name, the route and its parameters. */
function Elsewhere() {
  const { name, params } = useRoute();
  const customer = useConsumer().consumerData?.name ?? 'Guest';
  // After a login that returns to the orders this reads "Maria Oliveira orders"; the values of
  // route parameters would follow, without their names.
  return <Text testID="elsewhere">{[customer, name, ...Object.values(params ?? {})].join(' ')}</Text>;
}

/** Opens the login above the screen that asked for it. */
export const openAuth = (params: object = { redirecting: 'true' }, gateway?: Gateway) =>
  renderWithGateway(
    <NavigationContainer
      initialState={{ routes: [{ name: 'home' }, { name: 'orders' }, { name: 'auth', params }] }}
      linking={{ prefixes: [], config: { screens: { my_profile: 'my_profile' } } }}
    >
      <Stack.Navigator>
        <Stack.Screen name="auth" component={AuthScreen} />
        {['home', 'orders', 'tab_menu', 'register', 'my_profile'].map((name) => (
          <Stack.Screen key={name} name={name} component={Elsewhere} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    { gateway },
  );

/**
 * Relies on the component above rendering one joined string as its only child; the result can be
 * compared directly.
 */
export const elsewhere = async () => (await screen.findByTestId('elsewhere')).props.children;

/** Presses a button as soon as it is enabled, which a countdown may delay. */
export const press = async (name: string) =>
  userEvent.press(await screen.findByRole('button', { name, disabled: false }, { timeout: 5000 }));

/**
 * Adds to what is in the field, so a test that gives a second name has to clear the field
 * beforehand.
 */
export async function giveName(username: string) {
  await userEvent.paste(await screen.findByTestId('loginInputUsernameForm'), username);
  await press('Avançar');
}
