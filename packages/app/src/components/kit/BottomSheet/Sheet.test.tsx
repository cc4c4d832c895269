import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useNavigator } from '~/navigation/useNavigator';
import { renderScreens } from '~/testing/renderWithGateway';
import { Button } from '../Button/Button';
import { ContentSheet } from './ContentSheet';

const Where = () => <Text>Pedido {useNavigator<'order_details'>().params?.id}</Text>;

const Order = () => (
  <ContentSheet open onClose={() => {}} title="Ajuda">
    <Where />
  </ContentSheet>
);

test('a sheet can read the route of its screen, and hides while another screen is in front', async () => {
  const history = [{ name: 'order', params: { id: '17' } }];
  const { navigation } = await renderScreens({ order: Order, home: () => <Text>Home</Text> }, { history });
  expect(screen.getByText('Pedido 17')).toBeOnTheScreen();

  await act(async () => navigation.current?.navigate('home'));
  expect(screen.queryByText('Pedido 17')).toBeNull();
  await act(async () => navigation.current?.goBack());
  expect(screen.getByText('Pedido 17')).toBeOnTheScreen();
});

test('a sheet that is opened again while it closes stays open', async () => {
  const Terms = () => {
    const [isOpen, setOpen] = useState(true);
    /** Fails before the sheet has closed, and opens it again. */
    const accept = () => {
      setOpen(false);
      setTimeout(() => setOpen(true), 32);
    };
    return (
      <ContentSheet open={isOpen} onClose={() => setOpen(false)}>
        <Button onPress={accept}>Li e aceito</Button>
      </ContentSheet>
    );
  };
  await renderScreens({ terms: Terms });
  jest.useFakeTimers();
  await fireEvent.press(screen.getByText('Li e aceito'));
  await act(async () => void jest.advanceTimersByTime(100));
  jest.useRealTimers();
  expect(screen.getByText('Li e aceito')).toBeOnTheScreen();
});
