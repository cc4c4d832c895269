/*
 * Runs product cards in a real list with the floating cart, against a test gateway. `search`
 * fetches products with the app's own query and hands them to `ProductList`, so the cards get data
 * in the shape the gateway returns. The tests then choose a variant, count the product up and
 * down, leave out a field of the answer, and check what a screen reader can reach.
 */
import { NavigationContainer } from '@react-navigation/native';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { client } from '~/client/client';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { PRODUCTS_LIST_QUERY } from '~/graphql/catalogue/productsList';
import { ShopCart } from '~/router/ShopCart';
import { leaveOutField } from '~/testing/leaveOut';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { FloatCart } from '~/components/cart/FloatCart/FloatCart';
import { ProductList } from '../ProductList/ProductList';

/**
 * Used both as the selected store and in the query, so the cart and the products belong to the
 * same store.
 */
const store = '101';

// The first test installs fake timers. Restoring them here also works when that test fails
// halfway, so the later ones don't inherit a stopped clock.
afterEach(() => jest.useRealTimers());

/** Shows the products that a search finds, with the floating cart below. */
async function search(text: string, lacking?: string) {
  const gateway = await openGateway();
  // The field is left out before the query runs, so the products that reach the list already lack
  // it.
  if (lacking) leaveOutField(lacking);
  selectedStoreIdReactiveVar(store);
  await logInAs();
  const { data } = await client.query({
    query: PRODUCTS_LIST_QUERY,
    variables: { storeId: store, page: 1, pageSize: 20, search: text },
  });
  // The assertions make a failed query stop the test here, before anything is rendered.
  const { products, records } = data!.ecommerceProducts!;
  await renderWithGateway(
    <NavigationContainer>
      <ShopCart>
        <ProductList
          products={products}
          loading={false}
          totalFound={records}
          searchedText={text}
          selectedCategory="Frios"
          onGetMore={() => {}}
        />
        <FloatCart />
      </ShopCart>
    </NavigationContainer>,
    { gateway },
  );
  return gateway;
}

/**
 * The pattern matches the start of the label, since the product's name follows the colon.
 * `getByRole` throws on more than one match, so these helpers need a list with a single card.
 */
const minus = () => userEvent.press(screen.getByRole('button', { name: /^Diminuir a quantidade: / }));
const plus = () => userEvent.press(screen.getByRole('button', { name: /^Aumentar a quantidade: / }));

test('a product is chosen, cut and counted on its card', async () => {
  const { control } = await search('minas frescal');
  expect(screen.getByText(/Resultado/)).toHaveTextContent('1 Resultado para "minas frescal" em "Frios"');
  expect(screen.getByText('R$ 32,90')).toBeOnTheScreen();

  // The button shows the name of the chosen variant. Picking the second row changes the price from
  // 32,90 to 16,45, which is half.
  await userEvent.press(screen.getByText('Inteiro'));
  const rows = await screen.findAllByRole('radio');
  await userEvent.press(rows[1]);
  expect(rows[1]).toBeChecked();
  await userEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(await screen.findByText('R$ 16,45')).toBeOnTheScreen();

  // the taps must fall into one pause, however slow the machine is
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  // Three presses take the quantity from 0 to 3 on the card and in the cart's label at once, but
  // they are saved together: one `AddOrUpdateCartItem` request carries quantity 3, not three
  // requests with 1, 2 and 3.
  await plus();
  await plus();
  await plus();
  expect(await screen.findByLabelText('Carrinho: R$ 50,34, 3 itens')).toBeOnTheScreen();
  const saved = () => control.requests({ operation: 'AddOrUpdateCartItem' });
  await waitFor(() => expect(saved()).toHaveLength(1));
  const [{ variables }] = saved();
  // Checks that the request carries the variant picked above, not the one shown at first.
  expect(variables.data).toMatchObject({ quantity: 3, variantId: '2' });

  // Three presses bring 3 down to 0. With nothing left in it, the floating cart disappears, which
  // may take a while, hence the longer timeout.
  for (let quantity = 3; quantity > 0; quantity--) await minus();
  await waitFor(() => expect(screen.queryByTestId('floatCart')).toBeNull(), { timeout: 3000 });
});

// Guards the fallback for incomplete data: a missing share must not turn the price into zero or an
// invalid number.
test('a variant without a percentage costs the full price', async () => {
  await search('minas frescal', 'ecommerceProducts.products.variants.percentage');
  expect(screen.getByText('R$ 32,90')).toBeOnTheScreen();
});

test("an iPhone's screen reader finds a card's buttons: nothing around them is read as one", async () => {
  await search('minas frescal');
  const [card] = screen.getAllByRole('link', { name: /minas frescal/ });
  expect(card).toHaveTextContent(/R\$ 32,90/);
  // iOS treats an `accessible` view as one element and hides what is inside it. The inner loop
  // therefore climbs from each button through its ancestors up to the root, and one accessible
  // ancestor is enough to fail the test.
  for (const { parent } of screen.getAllByRole('button'))
    for (let around = parent; around; around = around.parent) expect(around.props.accessible).not.toBe(true);
});
