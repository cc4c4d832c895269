/*
 * Presses through the tabs and pills of `CategorySelector` and compares the reported ids and
 * levels, then checks what new lists of categories do to the choice.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { CategorySelector } from './CategorySelector';

const categories = [
  { id: '1', name: 'Açougue', children: [] },
  {
    id: '2',
    name: 'PADARIA',
    children: [
      { id: '21', name: 'Pães' },
      { id: '22', name: 'Bolos e doces' },
    ],
  },
];
const option = (name: string) => screen.getAllByRole('radio', { name }).at(-1)!;

test('reports the choice: everything, a whole category, or a subcategory', async () => {
  const onChange = jest.fn();
  const draw = (list: typeof categories) => (
    <CategorySelector categories={list} showMainAll initialCategoryId="1" onChangeSelection={onChange} />
  );
  const { rerender } = await render(draw(categories));
  expect(option('Açougue')).toBeChecked();
  expect(screen.queryByText('Pães')).toBeNull();

  for (const name of ['Padaria', 'Bolos e doces', 'Todos', 'Açougue', 'Todos'])
    await userEvent.press(option(name));
  expect(onChange.mock.calls).toEqual([
    ['2', 0],
    ['22', 1],
    ['2', 0],
    ['1', 0],
    [null, 0],
  ]);

  // The same categories in a new array drop the last press, and the initial category counts again.
  await rerender(draw([...categories]));
  expect(option('Açougue')).toBeChecked();
  await rerender(draw([]));
  expect(screen.queryByRole('radio')).toBeNull();
});
