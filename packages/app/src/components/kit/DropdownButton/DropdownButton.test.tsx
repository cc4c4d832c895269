/*
 * Opens the menu and runs an action from it on fake timers, so that the test decides when time
 * passes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DropdownButton } from './DropdownButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Moves the clock on by 32 ms after the press, inside `act`, so that state changes made by timers
 * are rendered before the next check.
 */
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await act(async () => void jest.advanceTimersByTime(32));
};

test('a menu lists its actions, runs the one that is pressed, and closes', async () => {
  const [rename, remove] = [jest.fn(), jest.fn()];
  await render(
    <DropdownButton
      menuOptions={[
        { label: 'component.button.edit', onClick: rename },
        { label: 'component.button.delete', onClick: remove, hideOption: true },
      ]}
    />,
  );
  await press('Mais opções');
  // The menu is open here, so the absence is due to `hideOption`.
  expect(screen.queryByText('Excluir')).toBeNull();
  await press('Editar');
  expect(rename).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Editar')).toBeNull();
});
