/*
 * Checks the code field inside a real form, where each change goes through the form's state and
 * comes back as the shown value.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { ConfirmationCode } from './ConfirmationCode';

function Form() {
  const { control } = useForm({ defaultValues: { code: '' } });
  return <ConfirmationCode control={control} name="code" />;
}

const field = () => screen.getByLabelText('Informe o código recebido');

// Letters and punctuation are dropped, so '1a2' gives '12'. With no layout event, the width stays
// at `codeWidth`. The press at 120 falls on the cell with index 2 and keeps the first two digits,
// '98'; the press at 300 is beyond them and changes nothing.
test('a code can be typed, or pasted with the text around it; a press on a digit deletes it and those after it', async () => {
  await render(<Form />);
  await userEvent.type(field(), '1a2');
  expect(field()).toHaveDisplayValue('12');

  await userEvent.clear(field());
  await userEvent.paste(field(), 'Seu código: 987-654.');
  expect(field()).toHaveDisplayValue('987654');
  // The cells are `aria-hidden`, so the query has to include hidden elements.
  for (const digit of '987654') {
    expect(screen.getByText(digit, { includeHiddenElements: true })).toBeOnTheScreen();
  }

  await fireEvent(field(), 'pressIn', { nativeEvent: { locationX: 120 } });
  expect(field()).toHaveDisplayValue('98');
  await fireEvent(field(), 'pressIn', { nativeEvent: { locationX: 300 } });
  expect(field()).toHaveDisplayValue('98');
});
