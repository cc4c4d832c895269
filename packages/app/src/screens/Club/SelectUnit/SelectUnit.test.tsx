/*
 * Follows the choice of a unit from the picker to the home screen, against a test gateway. The
 * number of stores decides which questions are skipped: one store is chosen unasked, three in one
 * city are listed at once, and without a number the customer starts with the states.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useSelectedUnit } from '~/contexts/selection/selection';
import { openGateway, renderScreens } from '~/testing/renderWithGateway';
import { SelectUnit } from './SelectUnit';

/**
 * Takes the place of the real home screen. Its text proves both that the unit was selected and
 * that the app moved on.
 */
const Home = () => <Text>{`Clube ${useSelectedUnit()[0]?.name}`}</Text>;

async function openUnits(storeCount?: number) {
  jest.spyOn(console, 'warn').mockImplementation();
  const gateway = await openGateway();
  gateway.control.change({ account: 'pomarim', storeCount });
  await renderScreens({ select_unit: SelectUnit, tab_menu: Home }, { gateway });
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
