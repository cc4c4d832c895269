/*
 * Presses the segments of a `Selector` that keeps its own selection, first at rest and then while
 * it loads, and checks the content, the selected tab and the calls to `onChange`.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from '../Text/Text';
import { Selector } from './Selector';

const options = [
  { title: 'Entrega', element: <Text>Em casa</Text> },
  { title: 'Retirada', element: <Text>Na loja</Text> },
];
const press = (name: string) => userEvent.press(screen.getByRole('tab', { name }));

test('a segment shows its content; while it loads, the others are locked', async () => {
  const onChange = jest.fn();
  const { rerender } = await render(<Selector options={options} onChange={onChange} />);
  expect(screen.getByText('Em casa')).toBeOnTheScreen();

  await press('Retirada');
  expect(screen.getByText('Na loja')).toBeOnTheScreen();
  expect(screen.queryByText('Em casa')).toBeNull();

  await rerender(<Selector options={options} onChange={onChange} loading />);
  await press('Entrega');
  await press('Retirada');
  expect(screen.getByRole('tab', { selected: true, name: 'Retirada' })).toBeOnTheScreen();
  // The first call comes from the press before loading, the second from pressing the selected
  // segment again, which stays enabled. The press on the locked 'Entrega' adds none.
  expect(onChange.mock.calls).toEqual([[1], [1]]);
});
