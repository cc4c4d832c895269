/*
 * Tests the settings for several accounts, with a guest or a logged-in customer. The table
 * compares the rows shown with those expected, then presses each to see that it leads to another
 * route or to a sheet of terms. The second test covers what the table doesn't: opening the same
 * terms twice, and the logout.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { Config } from './Config';

/**
 * One empty screen stands in for the destinations, since only the name of the route matters here.
 */
const Elsewhere = () => null;
const routes = ['my_profile', 'my_addresses', 'change_password', 'how_app_works', 'contact_us', 'work_us'];

async function openSettings(account: string, customer: string) {
  const gateway = await openGateway(account);
  if (customer !== 'guest') await logInAs(customer);
  const others = Object.fromEntries(routes.map((name) => [name, Elsewhere]));
  return renderScreens({ config: Config, ...others }, { gateway });
}

const own = ['my_data', 'my_addresses', 'change_password'];
const shared = ['tutorial', 'contact_us', 'work_us'];
const terms = { shop: 'ecommerce_terms', club: 'club_terms' };

// The expected rows vary in two ways: a guest lacks the customer's own rows, and the account
// decides which of the two terms exist.
test.each([
  ['pomarim', 'guest', [...shared, terms.shop, terms.club]],
  ['pomarim', 'compras@padariaipe.com.br', [...own, ...shared, terms.shop, terms.club]],
  ['azulao', 'maria@exemplo.com.br', [...own, ...shared, terms.shop]],
  ['girassol', 'guest', [...shared, terms.club]],
  ['tresbandeiras', 'maria@exemplo.com.br', [...own, ...shared, terms.club]],
])('at %s every entry of %s leads somewhere', async (account, customer, expected) => {
  const { navigation } = await openSettings(account, customer);
  // The prefix "selectConfigOption_" has 19 characters, so "selectConfigOption_my_data" gives
  // "my_data".
  const entries = () =>
    screen.getAllByTestId(/^selectConfigOption_/).map(({ props }) => props.testID.slice(19));
  // Waits, because the rows for terms depend on data of the app that may arrive after the first
  // render. Both lists are sorted, as their order isn't tested; `expected` is copied first,
  // because `sort` changes an array in place.
  await waitFor(() => expect(entries().sort()).toEqual([...expected].sort()));

  const opened = [];
  for (const id of expected) {
    await userEvent.press(await screen.findByTestId(`selectConfigOption_${id}`));
    // Terms open in a sheet above the settings and change no route. The sheet is closed here, so
    // that it doesn't cover the next row.
    if (id.endsWith('terms')) await userEvent.press(await screen.findByTestId('termsReadAndAgree'));
    else {
      opened.push(navigation.current?.getCurrentRoute()?.name);
      await act(async () => navigation.current?.goBack());
    }
  }
  // A row that did nothing would have left "config" as the current route.
  expect(opened).not.toContain('config');
});

test('terms can be read again, and a logout leaves the guest here', async () => {
  await openSettings('pomarim', 'maria@exemplo.com.br');
  expect(await screen.findByText('MARIA OLIVEIRA')).toBeOnTheScreen();
  // The second round shows that closing the sheet resets its state; otherwise the same terms
  // couldn't open again.
  for (const _ of [1, 2]) {
    await userEvent.press(await screen.findByText('Regulamento clube'));
    await screen.findByText('Regulamento do Clube Pomarim');
    await userEvent.press(screen.getByTestId('termsReadAndAgree'));
    await waitFor(() => expect(screen.queryByText('Regulamento do Clube Pomarim')).toBeNull());
  }
  await userEvent.press(screen.getByRole('button', { name: 'Sair' }));
  expect(await screen.findByText('VOCÊ ESTÁ DESLOGADO')).toBeOnTheScreen();
  expect(screen.queryByText('Meus dados')).toBeNull();
});
