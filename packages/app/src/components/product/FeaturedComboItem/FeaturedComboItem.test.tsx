/*
 * These tests render the combo card as the home screen beside empty `combo` and `auth` screens,
 * then press it as a customer would. The first follows the add button through login, a held
 * request and a closed store, counting `AddComboToCart` requests at each stage. The second fakes
 * the window height and the card's position to check when the overlay shows.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Dimensions, View } from 'react-native';
import { enableSalesReactiveVar, selectedStoreIdReactiveVar } from '~/client/variables';
import { logInAs, renderScreens } from '~/testing/renderWithGateway';
import { Emitter } from '~/utils/emitter';
import { FeaturedComboItem } from './FeaturedComboItem';

const combo = {
  image: 'https://pomarim.example/combo.jpg',
  name: 'Cesta do café',
  aggregatePrice: 46.9,
  action: { __typename: 'ActionViewCombo', comboId: '1' },
};

const Home = () => <FeaturedComboItem combo={combo} />;
const Empty = () => null;

/**
 * Hands back the gateway's control and two navigation helpers. The store is chosen inside `act`,
 * so the card has rendered again with it before a test presses anything.
 */
async function open() {
  const { gateway, navigation } = await renderScreens({ home: Home, combo: Empty, auth: Empty });
  await act(async () => selectedStoreIdReactiveVar('101'));
  return {
    control: gateway.control,
    route: () => navigation.current?.getCurrentRoute(),
    goBack: () => act(async () => navigation.current?.goBack()),
  };
}

const add = () => screen.getByRole('button', { name: 'Adicionar combo: Cesta do café' });

test('a combo is added once, however often its button is pressed meanwhile', async () => {
  const { control, route, goBack } = await open();
  await userEvent.press(add());
  await userEvent.press(await screen.findByRole('button', { name: 'Confirmar' }));
  expect(route()?.name).toBe('auth');
  // Logging in is asked for before anything is sent, so the count is still zero here.
  expect(control.requests({ operation: 'AddComboToCart' })).toHaveLength(0);

  await goBack();
  await act(() => logInAs());
  // Holding the answer keeps the first request under way during the second press. Without it, the
  // first could finish early and the second would rightly send another.
  control.next({ operation: 'AddComboToCart', hold: true });
  await userEvent.press(add());
  await userEvent.press(add());
  await waitFor(() => expect(control.requests({ operation: 'AddComboToCart' })).toHaveLength(1));
  control.release();
  await screen.findByText('Combo adicionado ao carrinho');
  expect(control.requests({ operation: 'AddComboToCart' })).toHaveLength(1);

  await act(async () => void enableSalesReactiveVar(false));
  await userEvent.press(add());
  await screen.findByText('Loja fechada para compras no momento.');
  // The count stays at 1 because the closed store stops the press before a request is made.
  expect(control.requests({ operation: 'AddComboToCart' })).toHaveLength(1);
});

test('while the page scrolls, price and button show in the middle of the window only', async () => {
  // With a height of 1000, a card's top in pixels divided by 1000 is its place in the window.
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 1000, scale: 1, fontScale: 1 });
  const { route } = await open();
  const scrollTo = (top: number) =>
    act(async () => {
      jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => tell(0, top, 210, 230));
      Emitter.emit('onScroll');
    });
  // 650 / 1000 is exactly 0.65, and the upper limit is exclusive, so the card counts as outside.
  // 400 gives 0.4, inside, and 100 gives 0.1, below the lower limit of 0.15.
  await scrollTo(650);
  expect(add()).not.toBeVisible();
  await scrollTo(400);
  expect(add()).toBeVisible();
  await scrollTo(100);
  expect(add()).not.toBeVisible();
  // The overlay is hidden at this point, and the picture below it still opens the combo.
  await userEvent.press(screen.getByRole('link', { name: 'Detalhes do combo Cesta do café' }));
  expect(route()).toMatchObject({ name: 'combo', params: { id: '1' } });
});
