/*
 * Puts the checkbox in a real form and presses first the box, then its label, to see which of them
 * reaches the callback.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { Checkbox } from './Checkbox';

function Form({ onValueChange }: { onValueChange: (checked: boolean) => void }) {
  // The field begins unchecked, so the first press must report true.
  const { control } = useForm({ defaultValues: { save: false } });
  return <Checkbox control={control} name="save" label="Salvar cartão" onValueChange={onValueChange} />;
}

test('the box and its label both change the value; only the box calls `onValueChange`', async () => {
  const onValueChange = jest.fn();
  await render(<Form onValueChange={onValueChange} />);
  const box = screen.getByRole('checkbox', { name: 'caixa de seleção: Salvar cartão' });

  await userEvent.press(box);
  expect(box).toBeChecked();
  expect(onValueChange.mock.calls).toEqual([[true]]);

  // This press lands on the outer touchable, which toggles the field but knows nothing of
  // `onValueChange`.
  await userEvent.press(screen.getByText('Salvar cartão'));
  expect(box).not.toBeChecked();
  expect(onValueChange).toHaveBeenCalledTimes(1);
});
