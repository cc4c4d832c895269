import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useSelectedUnit } from '~/contexts/selection/selection';
import { openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { SelectUnit } from './SelectUnit';

const Stack = createNativeStackNavigator();
const Home = () => <Text>{`Clube ${useSelectedUnit()[0]?.name}`}</Text>;

async function openUnits(storeCount?: number) {
  jest.spyOn(console, 'warn').mockImplementation();
  const gateway = await openGateway();
  gateway.control.change({ account: 'pomarim', storeCount });
  await renderWithGateway(
    <NavigationContainer initialState={{ routes: [{ name: 'select_unit' }] }}>
      <Stack.Navigator>
        <Stack.Screen name="select_unit" component={SelectUnit} />
        <Stack.Screen name="tab_menu" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>,
    { gateway },
  );
}

test('a club with a single unit asks nothing', async () => {
  await openUnits(1);
  expect(await screen.findByText('Clube Pomarim Palmeiras')).toBeOnTheScreen();
});

test('units of a single city are listed at once', async () => {
  await openUnits(3);
  await fireEvent.press(await screen.findByText('Pomarim Lago'));
  expect(await screen.findByText('Clube Pomarim Lago')).toBeOnTheScreen();
});

test('going back leads from the units to the cities and from there to the states', async () => {
  await openUnits();
  await fireEvent.press(await screen.findByText('São Paulo'));
  await fireEvent.press(await screen.findByText('Campinas'));
  for (const title of ['Escolha a cidade', 'Escolha o estado']) {
    await fireEvent.press(screen.getByText('Voltar'));
    expect(await screen.findByText(title)).toBeOnTheScreen();
  }
});
