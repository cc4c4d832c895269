/*
 * Renders the button in its states and checks whether a press reaches the action, what name is
 * spoken and which colour wins.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Button } from './Button';

// A row holds the state's name for the test title, its props, and how often `onPress` must run.
test.each([
  ['ready', {}, 1],
  ['loading', { loading: true }, 0],
  ['disabled', { disabled: true }, 0],
])('a press on a %s button runs its action %o: %i', async (_, state, runs) => {
  const onPress = jest.fn();
  await render(
    <Button {...state} onPress={onPress}>
      component.image_not_found.label
    </Button>,
  );
  // The child is a translation key, so finding the button by this text also proves that the spoken
  // name is translated.
  await userEvent.press(screen.getByRole('button', { name: 'Imagem não encontrada' }));
  expect(onPress).toHaveBeenCalledTimes(runs);
});

test('a loading button shows its spinner in place of the label', async () => {
  await render(<Button loading>Salvar</Button>);
  // The label is still mounted to keep the width, but it is hidden from accessibility, and the
  // query skips hidden elements.
  expect(screen.queryByText('Salvar')).toBeNull();
  expect(screen.getByRole('button', { name: 'Salvar', busy: true })).toBeOnTheScreen();
});

test('a disabled button has the disabled colour, whatever colour it was given', async () => {
  await render(
    <Button disabled bgColor="#123456" outline testID="button">
      Salvar
    </Button>,
  );
  expect(screen.getByTestId('button')).toHaveStyle({
    borderColor: '#d3d3d3',
    backgroundColor: 'transparent',
  });
});
