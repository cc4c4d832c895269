import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useNavigator } from '~/navigation/useNavigator';
import { renderScreens } from '~/testing/renderWithGateway';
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
