/*
 * Runs the departments screen against the test gateway, with a small search screen that prints its
 * route parameters, so that the test can read where a press leads.
 */
import { useRoute } from '@react-navigation/native';
import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { openGateway, renderScreens } from '~/testing/renderWithGateway';
import { DepartmentsScreen } from './Departments';

const Search = () => <Text>{JSON.stringify(useRoute().params)}</Text>;

test('departments are found by their own name in any case, and open the search', async () => {
  const gateway = await openGateway();
  // The store has to be chosen before rendering, or the screen would show the notice about a
  // missing store.
  selectedStoreIdReactiveVar('105');
  await renderScreens({ department: DepartmentsScreen, search: Search }, { gateway });
  // the row of "Hortifrúti" names its first five subdepartments
  expect(await screen.findByText(/^Frutas, ([^,]+, ){0,3}[^,]+$/)).toBeOnTheScreen();

  // "Frutas" is only a subdepartment of "Hortifrúti", so the search must not find its parent.
  await userEvent.type(screen.getByTestId('search'), 'frutas');
  expect(screen.queryByText('Hortifrúti')).toBeNull();
  await userEvent.clear(screen.getByTestId('search'));
  // The capital F differs from the name's own spelling, and the row must still be found.
  await userEvent.type(screen.getByTestId('search'), 'hortiF');
  expect(screen.queryByText('Padaria')).toBeNull();
  await userEvent.press(screen.getByText('Hortifrúti'));
  expect(screen.getByText('{"departmentId":"1"}')).toBeOnTheScreen();
});
