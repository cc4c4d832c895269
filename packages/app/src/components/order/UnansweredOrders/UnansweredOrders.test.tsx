import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { foundOrder, hold } from '~/contexts/order/sentOrders';
import { openGateway, renderScreens } from '~/testing/renderWithGateway';

const Home = () => null;
const Pix = () => <Text>Pagamento com Pix</Text>;

it('opens an order that was found while the code for it was still loading', async () => {
  const gateway = await openGateway();
  hold({
    customer: 'maria',
    store: { id: '101', ecommerceId: '7001' },
    total: 70.5,
    quantityOfItems: 9,
    onlinePayment: 'PIX',
    cartChangedAt: '2026-01-01T12:00:00.000Z',
    sentAt: Date.now(),
  });
  foundOrder({ id: '48210', onlinePayment: 'PIX' });
  await renderScreens({ tab_menu: Home, pix: Pix }, { gateway });
  expect(await screen.findByText('Pagamento com Pix')).toBeOnTheScreen();
  expect(foundOrder()).toBeUndefined();
});
