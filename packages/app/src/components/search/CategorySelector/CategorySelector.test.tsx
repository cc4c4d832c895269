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
const button = (name: string) => screen.getAllByRole('button', { name }).at(-1)!;
const isSelected = (name: string) => button(name).props.accessibilityState.selected;

test('reports the choice: everything, a whole category, or a subcategory', async () => {
  const onChange = jest.fn();
  const draw = (list: typeof categories) => (
    <CategorySelector categories={list} showMainAll initialCategoryId="1" onChangeSelection={onChange} />
  );
  const { rerender } = await render(draw(categories));
  expect([isSelected('Açougue'), screen.queryByText('Pães')]).toEqual([true, null]);

  for (const name of ['Padaria', 'Bolos e doces', 'Todos', 'Açougue', 'Todos'])
    await userEvent.press(button(name));
  expect(onChange.mock.calls).toEqual([
    ['2', 0],
    ['22', 1],
    ['2', 0],
    ['1', 0],
    [null, 0],
  ]);

  await rerender(draw([...categories]));
  expect(isSelected('Açougue')).toBe(true);
  await rerender(draw([]));
  expect(screen.queryByRole('button')).toBeNull();
});
