/*
 * Checks the texts that `listedItem` makes for cart and order items, and then how `ItemsList`
 * folds its rows and ties its children to the subtotal. Small builders supply items with defaults,
 * so each case names only what matters to it.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { CartItem } from '~/rules/product';
import { ItemsList } from './ItemsList';
import { listedItem, type OrderItem } from './listedItem';

/**
 * `product` comes after the spread, so its fields are changed through the second argument. There
 * is no `name` on the item itself, because `listedItem` takes an item with that key for an ordered
 * one.
 */
const inCart = (item: Partial<CartItem>, product: Partial<CartItem['product']> = {}) =>
  ({
    __typename: 'CartItem',
    id: '1',
    quantity: 2,
    price: 4.99,
    variant: null,
    ...item,
    product: { id: '1', name: 'Leite', ...product },
  }) as CartItem;

const ordered = (item: Partial<OrderItem>, weighable = false) =>
  ({
    __typename: 'OrderItem',
    id: '1',
    name: 'Banana',
    quantity: 2,
    price: 6.49,
    product: { weighable },
    ...item,
  }) as OrderItem;

// Each row reads quantity, unit price, subtotal, variant and `isVariable`; an empty variant leaves
// two spaces between the bars. The discount counts per unit: 5.49 - 0.5 = 4.99, twice is 9.98. The
// weighed order gives 1.2 × 6.49 = 7.788, shown as R$ 7,79.
test.each([
  [inCart({}), '2 | R$ 4,99 | R$ 9,98 |  | false'],
  [inCart({ price: 5.49, discount: 0.5 }), '2 | R$ 4,99 | R$ 9,98 |  | false'],
  [inCart({ quantity: 0.5, price: 40 }, { initialWeight: 0.1 }), '0,5 kg | R$ 40,00 | R$ 20,00 |  | true'],
  [inCart({ variant: { name: 'Inteiro' } as never }), '2 | R$ 4,99 | R$ 9,98 | Inteiro | false'],
  [ordered({ variantDescription: 'Dúzia' }), '2 | R$ 6,49 | R$ 12,98 | Dúzia | false'],
  [ordered({ quantity: 1.2, variantDescription: '1,2 kg' }, true), '1,2 kg | - | R$ 7,79 |  | true'],
])('%#: a row tells %j', (item, row) => {
  const { quantityText, unitPrice, subTotal, variant, isVariable } = listedItem(item);
  expect([quantityText, unitPrice, subTotal, variant, isVariable].join(' | ')).toBe(row);
});

test('an ordered item without a name says so', () =>
  expect(listedItem(ordered({ name: null })).name).toBe('Produto sem nome'));

/**
 * Ids differ because `ItemsList` uses them as keys, and the shared start of the names lets `rows`
 * count what is shown.
 */
const milk = (count: number) =>
  Array.from({ length: count }, (_, index) => inCart({ id: String(index) }, { name: `Leite ${index}` }));
const rows = () => screen.getAllByText(/^Leite/).length;

test('a long list opens and closes; one that just fits has nothing to open', async () => {
  const { rerender } = await render(<ItemsList itemsList={milk(7)} itemsLimit={3} />);
  expect(rows()).toBe(3);
  await userEvent.press(screen.getByRole('button', { name: 'Ver todos os itens' }));
  expect(rows()).toBe(7);
  await userEvent.press(screen.getByRole('button', { name: 'Ver menos itens' }));
  expect(rows()).toBe(3);
  // Three items at a limit of three are the boundary: nothing is hidden, so the button has to go.
  await rerender(<ItemsList itemsList={milk(3)} itemsLimit={3} />);
  expect([rows(), screen.queryByRole('button')]).toEqual([3, null]);
});

test('the children show only with a subtotal', async () => {
  const { rerender } = await render(
    <ItemsList itemsList={milk(1)} subTotal={9.98}>
      <Text>Recomprar</Text>
    </ItemsList>,
  );
  expect(screen.getByText('Recomprar')).toBeOnTheScreen();
  await rerender(
    <ItemsList itemsList={milk(1)} subTotal={0}>
      <Text>Recomprar</Text>
    </ItemsList>,
  );
  expect(screen.queryByText('Recomprar')).toBeNull();
});
