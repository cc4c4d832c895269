/*
 * Checks the two ways out of a failed screen: a press on the button, and a new `screen` value.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenBoundary } from './ScreenBoundary';

beforeEach(() => {
  // The errors are thrown on purpose, so their reports would only clutter the output.
  jest.spyOn(console, 'error').mockImplementation(() => {}); // React's own report
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test('a screen that fails can be tried again', async () => {
  // Undefined at first, so reading `name` throws in the first render.
  let store: { name: string } | undefined;
  const Store = () => <Text>{store!.name}</Text>;
  await render(
    <ScreenBoundary>
      <Store />
    </ScreenBoundary>,
  );
  // Must come before the press, because the press renders `Store` again.
  store = { name: 'Pomarim Centro' };
  await userEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  expect(screen.getByText('Pomarim Centro')).toBeOnTheScreen();
});

test('a screen that fails leaves the place to the next one', async () => {
  const Broken = () => {
    throw Error();
  };
  const { rerender } = await render(
    <ScreenBoundary screen="product">
      <Broken />
    </ScreenBoundary>,
  );
  expect(screen.getByRole('button', { name: 'Tentar novamente' })).toBeOnTheScreen();
  // The key changes from `product` to `home`, which resets the boundary without a press.
  await rerender(
    <ScreenBoundary screen="home">
      <Text>Ofertas da semana</Text>
    </ScreenBoundary>,
  );
  expect(screen.getByText('Ofertas da semana')).toBeOnTheScreen();
});
