/*
 * Opens the customer's screens together, checks that her data is really on them, ends the session
 * at the gateway and expects the data to be gone. `shown` does the check both times, so the empty
 * result at the end counts only because the same function found everything before.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { client } from '~/client/client';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { ORDERS_QUERY } from '~/graphql/orders/orders';
import { readyToOrder } from '~/testing/readyToOrder';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { routerMap } from './routerMap';

/** The screens with the customer's data, all of them open at once. */
const history = [
  { name: 'orders' },
  { name: 'order_details', params: { id: '48172' } },
  { name: 'cart' },
  { name: 'checkout' },
  { name: 'checkout_summary' },
  { name: 'more' },
  { name: 'my_profile' },
  { name: 'my_addresses' },
  { name: 'address_form', params: { id: 'sample-address-248' } },
  { name: 'change_password' },
  { name: 'contact_us' },
  { name: 'register', params: { type: 'CPF', username: '12345678909' } },
] as const;

/**
 * Six literal patterns, so `shown` can return six different matches at most. The last one is the
 * password that the test types itself.
 */
const ofMaria = /Maria|529\.982|99155-0101|Rua das Acácias|#48172|feira123/g;
/** What the texts and fields of the screens show of her. */
const shown = () => {
  // The array lets only these keys through at every depth, so texts and field values count, but
  // other props such as labels don't.
  const texts = JSON.stringify(screen.toJSON(), ['children', 'props', 'value']);
  // `match` returns null if nothing is found, and a `Set` made from null is empty.
  return [...new Set(texts.match(ofMaria))];
};

test('after the gateway has ended a session, no open screen shows anything of the customer', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  await logInAs();
  await readyToOrder();
  // The `!` holds because none of these routes is `tab_menu` or `main_stack`, which have no
  // screen.
  const screens = Object.fromEntries(history.map(({ name }) => [name, routerMap[name].screen!]));
  await renderScreens({ ...screens, auth: () => null }, { gateway, history: [...history] });
  // the screens below the last one are hidden
  const password = await screen.findByLabelText('Senha atual', { includeHiddenElements: true });
  await fireEvent.changeText(password, 'feira123');
  // All six must be there first. Otherwise the final check could pass just because a screen hadn't
  // loaded its data.
  await waitFor(() => expect(shown()).toHaveLength(6));

  gateway.control.expireTokens({ refreshTokens: true });
  // A request has to meet the expired tokens before the app can notice the end of the session. Its
  // failure is swallowed so that it doesn't fail the test.
  await act(() => client.query({ query: ORDERS_QUERY, variables: { page: 1, pageSize: 5 } }).catch(() => {}));
  await act(() => new Promise((resolve) => setTimeout(resolve, 500))); // until the forms are drawn again
  expect(shown()).toEqual([]);
});
