/*
 * Tests the product page as a customer uses it, with its requests answered by a gateway that each
 * test opens for itself. shop() chooses store 101 and logs in, and its open() renders the page for
 * a product given by name. Through control a test can make an answer fail or look at the requests
 * that were sent, and by changing the store variable it can switch stores while the page is open.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { modelNamed } from '../../../../../gateway/src/data/models';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { ProductDetailsScreen } from './ProductDetails';

/**
 * The page's id is a 1 followed by the model's id, padded to four digits: model 27 would give
 * 10027.
 */
const idOf = (name: string) => `1${modelNamed(name).id.padStart(4, '0')}`;

async function shop() {
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  await logInAs();
  const open = (name: string) =>
    renderScreens(
      { product_details: ProductDetailsScreen },
      { gateway, history: [{ name: 'product_details', params: { id: idOf(name) } }] },
    );
  return { open, control: gateway.control };
}

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));
const heading = (name: string | RegExp) => screen.findByRole('heading', { name });

test('the chosen variant of a product isn’t carried over to a similar one', async () => {
  const { open, control } = await shop();
  await open('Queijo minas frescal');
  await userEvent.press(await screen.findByRole('radio', { name: 'Metade' }));
  expect(await screen.findByText('R$ 16,45')).toBeOnTheScreen();

  const layout = { width: 390, height: 300 };
  // No real layout takes place in the test renderer, so the carousel is told its size by hand
  // before a product in it is pressed.
  await fireEvent(screen.getByLabelText('Carrossel'), 'layout', { nativeEvent: { layout } });
  await userEvent.press(screen.getByRole('link', { name: /^Queijo muçarela fatiado/ }));
  await heading('Queijo muçarela fatiado');
  await press('Adicionar');
  // The request leaves some time after the press, hence the wait. Exactly one may have been sent,
  // so choosing the variant on the first page must not have changed the cart.
  await waitFor(() => expect(control.requests({ operation: 'AddOrUpdateCartItem' })).toHaveLength(1));
  const id = idOf('Queijo muçarela fatiado');
  expect(control.requests({ operation: 'AddOrUpdateCartItem' })[0].variables.data).toMatchObject({
    productId: id,
    variantId: '1',
    quantity: 0.2,
  });
});

test('a product that cannot be loaded shows an error without a price, and can be loaded again', async () => {
  const { open, control } = await shop();
  // This has to be set before the page opens. It applies to the next ProductDetails request alone,
  // so the retry further down gets a normal answer.
  control.next({ operation: 'ProductDetails', error: { message: 'Fora do ar' } });
  await open('Morango bandeja');
  await heading(/Um erro inesperado aconteceu/);
  expect(screen.queryByText(/R\$/)).toBeNull();

  await press('Tentar novamente');
  await heading('Morango bandeja 250 g');
  // The same price may stand in several places on the page, which is why the first match is taken.
  expect(screen.getAllByText('R$ 7,90')[0]).toBeOnTheScreen();
});

/**
 * Setting the variable redraws the mounted page, so it happens inside act, which lets the updates
 * finish before the test goes on.
 */
const chooseStore = (id: string) => act(async () => void selectedStoreIdReactiveVar(id));

test('a page shows what the chosen store sells, also if it was opened for another store', async () => {
  const { open } = await shop();
  await open('Morango bandeja');
  expect((await screen.findAllByText('R$ 7,90'))[0]).toBeOnTheScreen();
  await chooseStore('102');
  // The old store's price must be gone by now. Without this check, a page showing both prices
  // would pass.
  expect(screen.queryByText('R$ 7,90')).toBeNull();
  expect((await screen.findAllByText('R$ 8,09'))[0]).toBeOnTheScreen();
  await press('Adicionar');
  expect(await screen.findByRole('button', { name: 'Aumentar a quantidade' })).toBeOnTheScreen();
});

test('a store that doesn’t sell the product says so', async () => {
  const { open } = await shop();
  await open('Cenoura');
  await heading('Cenoura');
  await chooseStore('102');
  await heading('Esta loja não vende este produto');
  // Trying again can't help if the store doesn't have the product, so that button belongs to other
  // failures only.
  expect(screen.queryByRole('button', { name: 'Tentar novamente' })).toBeNull();
  await chooseStore('101');
  await heading('Cenoura');
});

test('the subtotal follows the quantity, and says what the club saves', async () => {
  const { open } = await shop();
  await open('Queijo coalho');
  await press('Adicionar');
  await press('Aumentar a quantidade');
  // The first press puts one unit in the cart and the second makes it two, so this is the total
  // for two, or R$ 24,90 each.
  expect(await screen.findByText('R$ 49,80')).toBeOnTheScreen();
  // The page can hold several tooltips, and the one beside the subtotal comes last.
  await userEvent.press(screen.getAllByTestId('tooltip').at(-1)!);
  await screen.findByText('Desconto de R$ 10,00 aplicado a 2 unidades.');
});

test('the subtotal of a product sold by weight is rounded as in the cart', async () => {
  const { open } = await shop();
  await open('Pão francês');
  await press('Adicionar');
  expect(await screen.findByText('0,25kg')).toBeOnTheScreen();
  expect(screen.getByText('R$ 4,98')).toBeOnTheScreen();
});
