import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenBoundary } from './ScreenBoundary';

test('a screen that fails can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {}); // React's own report
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  let store: { name: string } | undefined;
  const Store = () => <Text>{store!.name}</Text>;
  await render(
    <ScreenBoundary>
      <Store />
    </ScreenBoundary>,
  );
  store = { name: 'Pomarim Centro' };
  await userEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  expect(screen.getByText('Pomarim Centro')).toBeOnTheScreen();
});
