/*
 * Types into a search field and clears it again, checking which buttons can be found at each step.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from '../Text/Text';
import { SearchInput } from './SearchInput';

/**
 * The field shows only the `value` it is given, so this holder keeps the text.
 */
function Search() {
  const [text, setText] = useState('');
  return (
    <SearchInput value={text} onChangeText={setText} placeholder="Buscar produtos">
      <Text>Falar</Text>
    </SearchInput>
  );
}

test('an empty field shows its buttons, and a filled one shows the button that clears it', async () => {
  await render(<Search />);
  expect(screen.getByText('Falar')).toBeOnTheScreen();

  await userEvent.type(screen.getByLabelText('Buscar produtos'), 'caqui');
  // The button is still mounted; the query passes over it because its view is `aria-hidden`.
  expect(screen.queryByText('Falar')).toBeNull();

  await userEvent.press(screen.getByRole('button', { name: 'Limpar' }));
  expect(screen.getByLabelText('Buscar produtos')).toHaveDisplayValue('');
  expect(screen.getByText('Falar')).toBeOnTheScreen();
});
