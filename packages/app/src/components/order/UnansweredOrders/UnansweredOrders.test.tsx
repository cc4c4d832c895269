/*
 * Starts the app with a sent order left by an earlier run and expects to land on its payment
 * screen.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { sentOrders } from '~/contexts/order/sentOrders';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';

const Home = () => null;
const Pix = () => <Text>Pagamento com Pix</Text>;

it('opens an order whose page the last run of the app couldn’t show any more', async () => {
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  await logInAs();
  // Set before rendering, so the order is already waiting when the screens mount. Its outcome
  // names Pix, and since `Home` renders nothing, the awaited text can come only from the `pix`
  // screen.
  sentOrders([
    {
      customer: 'maria',
      store: { id: '101', ecommerceId: '7001' },
      total: 70.5,
      quantityOfItems: 9,
      cartChangedAt: '2026-01-01T12:00:00.000Z',
      sentAt: Date.now(),
      heldBy: 'the run before',
      outcome: { id: '48210', onlinePayment: 'PIX' },
    },
  ]);
  await renderScreens({ tab_menu: Home, pix: Pix }, { gateway });
  expect(await screen.findByText('Pagamento com Pix')).toBeOnTheScreen();
});
