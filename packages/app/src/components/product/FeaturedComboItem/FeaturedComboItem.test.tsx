import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, View } from 'react-native';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { ShopCart } from '~/router/ShopCart';
import { logInAs, renderWithGateway } from '~/testing/renderWithGateway';
import { Emitter } from '~/utils/emitter';
import { FeaturedComboItem } from './FeaturedComboItem';

const Stack = createNativeStackNavigator();
const container = createRef<NavigationContainerRef<ParamListBase>>();
const route = () => container.current?.getCurrentRoute();

const combo = {
  image: 'https://pomarim.example/combo.jpg',
  name: 'Cesta do café',
  aggregatePrice: 46.9,
  action: { __typename: 'ActionViewCombo', comboId: '1' },
};

async function open() {
  const { gateway } = await renderWithGateway(
    <NavigationContainer ref={container}>
      <ShopCart>
        <Stack.Navigator>
          <Stack.Screen name="home">{() => <FeaturedComboItem combo={combo} />}</Stack.Screen>
          <Stack.Screen name="combo">{() => null}</Stack.Screen>
          <Stack.Screen name="auth">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </ShopCart>
    </NavigationContainer>,
  );
  await act(async () => selectedStoreIdReactiveVar('101'));
  return gateway.control;
}

const add = () => screen.getByRole('button', { name: 'Adicionar combo Cesta do café ao carrinho' });

test('a combo is added once, however often its button is pressed meanwhile', async () => {
  const control = await open();
  await userEvent.press(add());
  expect(route()?.name).toBe('auth');
  expect(control.requests({ operation: 'AddComboToCart' })).toHaveLength(0);

  await act(async () => container.current?.goBack());
  await act(() => logInAs());
  control.next({ operation: 'AddComboToCart', delay: 500 });
  await userEvent.press(add());
  await userEvent.press(add());
  await screen.findByText('Combo adicionado ao carrinho');
  expect(control.requests({ operation: 'AddComboToCart' })).toHaveLength(1);
});

test('while the page scrolls, price and button show in the middle of the window only', async () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 1000, scale: 1, fontScale: 1 });
  await open();
  const scrollTo = (top: number) =>
    act(async () => {
      jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => tell(0, top, 210, 230));
      Emitter.emit('onScroll');
    });
  await scrollTo(650);
  expect(add()).not.toBeVisible();
  await scrollTo(400);
  expect(add()).toBeVisible();
  await scrollTo(100);
  expect(add()).not.toBeVisible();
  await userEvent.press(screen.getByRole('link', { name: 'Detalhes do combo Cesta do café' }));
  expect(route()).toMatchObject({ name: 'combo', params: { id: '1' } });
});
