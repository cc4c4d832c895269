/*
 * Follows a list of one row through two further page loads, neither of which adds a row, and
 * counts how often the next page is asked for.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { List } from './List';

const onEndReached = jest.fn();
const Orders = (props: { orders: string[]; isLoadingMore?: boolean; hasMoreFailed?: boolean }) => (
  <List
    {...props}
    data={props.orders}
    keyExtractor={(order) => order}
    renderItem={({ item }) => <Text>{item}</Text>}
    onEndReached={onEndReached}
  />
);

test('loads the next page after an empty one, but waits for the customer after a failed one', async () => {
  const orders = ['Pedido 1'];
  const { rerender } = await render(<Orders orders={orders} hasMoreFailed={false} />);
  // Only calls after mounting should count.
  onEndReached.mockClear();

  await rerender(<Orders orders={orders} isLoadingMore hasMoreFailed={false} />);
  // Loading ended with still 1 row, so the list itself must ask again.
  await rerender(<Orders orders={orders} hasMoreFailed={false} />);
  expect(onEndReached).toHaveBeenCalledTimes(1);

  await rerender(<Orders orders={orders} isLoadingMore hasMoreFailed={false} />);
  await rerender(<Orders orders={orders} hasMoreFailed />);
  expect(onEndReached).toHaveBeenCalledTimes(1);
  // The failed load left the count at 1; the button raises it to 2.
  await userEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  expect(onEndReached).toHaveBeenCalledTimes(2);
});
