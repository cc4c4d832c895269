/*
 * Tests the provider through its hook, as a caller would use it: a request goes in through the
 * context, then presses, the back key and faked time act on what is rendered. The first group
 * covers the question before an action, the second the shared sheet. Each test gets a freshly
 * rendered provider in `caller`, and the mocked key module leaves its latest listener in
 * `mockPressBack`, so a sheet must have been shown before that is called.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { BottomSheetProvider, useBottomSheet } from './BottomSheetProvider';

let mockPressBack: () => boolean;
// Jest lifts this call above the imports, and its factory may use an outer variable only if the
// name starts with `mock`.
jest.mock('~/platform/dismissKey', () => ({
  onDismissKey: (listener: () => boolean) => {
    mockPressBack = listener;
    return () => {};
  },
}));

const App = ({ children }: PropsWithChildren) => <BottomSheetProvider>{children}</BottomSheetProvider>;
type BottomSheets = ReturnType<typeof useBottomSheet>;
/**
 * The provider passes down a new value after a change, so the tests read `caller.current` at each
 * use and don't keep it.
 */
let caller: { current: BottomSheets };

const Variations = () => <Text>Fatiado</Text>;
const Cities = () => <Text>Campinas</Text>;

beforeEach(async () => {
  // The clock is faked before rendering, so that the provider's timers run only when `wait` moves
  // it.
  jest.useFakeTimers();
  caller = (await renderHook(useBottomSheet, { wrapper: App })).result;
});
afterEach(() => jest.useRealTimers());

const show = (request: Parameters<BottomSheets['showBottomSheet']>[0]) =>
  act(async () => caller.current.showBottomSheet(request));
const ask = (title: string, action: () => unknown) =>
  act(async () =>
    caller.current.showBottomSheetAction({ title, action, buttonTitle: 'component.button.delete' }),
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const wait = (time: number) => act(async () => void jest.advanceTimersByTime(time));

/** An action that ends when the test says so. */
function running() {
  // Does nothing until the action has been called and put its own `resolve` here, so press the
  // button before calling `end`.
  let end = () => {};
  const action = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  return { action, end: () => act(async () => end()) };
}

describe('the question before an action', () => {
  test('a double press runs the action once, and the question closes when it has ended', async () => {
    const removal = running();
    await ask('Excluir a lista?', removal.action);
    await press('Excluir');
    // The first run is still pending here, so this press has to be ignored.
    await press('Excluir');
    expect(removal.action).toHaveBeenCalledTimes(1);

    await removal.end();
    expect(screen.queryByText('Excluir a lista?')).toBeNull();
    expect(caller.current.isBottomSheetOpen).toBe(false);
  });

  test('an action that ends late neither closes nor blocks the next question', async () => {
    const [first, second] = [running(), running()];
    await ask('Excluir a lista?', first.action);
    await press('Excluir');
    await press('Cancelar');
    await ask('Excluir o endereço?', second.action);

    // The first question's content is gone by now, so `isShown()` is false and its `onClose` is
    // skipped.
    await first.end();
    expect(screen.getByText('Excluir o endereço?')).toBeOnTheScreen();
    await press('Excluir');
    expect(second.action).toHaveBeenCalledTimes(1);
  });

  test('the question stays open after an action that failed, and can be answered again', async () => {
    // Fails once, then succeeds: the first press ends in the `catch` of `ActionContent`, which
    // warns and leaves the question open, and the second closes it.
    const action = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(undefined);
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    await ask('Excluir a lista?', action);
    await press('Excluir');
    expect(screen.getByText('Excluir a lista?')).toBeOnTheScreen();
    expect(warn).toHaveBeenCalledTimes(1);
    warn.mockRestore();
    await press('Excluir');
    expect(screen.queryByText('Excluir a lista?')).toBeNull();
  });

  test('a second question closes the one that shows', async () => {
    await ask('Excluir a lista?', jest.fn());
    await ask('Excluir o endereço?', jest.fn());
    // The pattern would match either title and the confirm button, so this shows that the second
    // question didn't replace the first.
    expect(screen.queryByText(/Excluir/)).toBeNull();
    await ask('Excluir o endereço?', jest.fn());
    expect(screen.getByText('Excluir o endereço?')).toBeOnTheScreen();
  });
});

describe('the shared sheet', () => {
  test('its button and the back key close it and tell the caller once', async () => {
    // Both ways run in the same provider, so the second round also shows that the sheet opens
    // again after a close.
    for (const close of [() => press('Fechar'), () => act(async () => void mockPressBack())]) {
      const onClose = jest.fn();
      await show({ content: Variations, title: 'Escolha a variação', onClose });
      await close();
      // As long as `closeDelay` in `useSheetPhase`, the time between `closing` and `closed`.
      await wait(32);
      expect(screen.queryByText('Fatiado')).toBeNull();
      expect(onClose).toHaveBeenCalledTimes(1);
    }
  });

  test('one that is not closable stays until its content closes it', async () => {
    await show({ content: Variations, isClosable: false });
    expect(screen.queryByRole('button', { name: 'Fechar' })).toBeNull();
    // The result is true although nothing closes: the sheet takes the key, so that it doesn't
    // reach what lies behind.
    await act(async () => expect(mockPressBack()).toBe(true));
    await wait(1000);
    expect(screen.getByText('Fatiado')).toBeOnTheScreen();

    // This way doesn't look at `isClosable`, which limits only the customer.
    await act(async () => caller.current.handleCloseBottomSheet());
    expect(screen.queryByText('Fatiado')).toBeNull();
  });

  test('new content keeps a sheet open that had begun to close', async () => {
    await show({ content: Variations });
    await press('Fechar');
    await show({ content: Cities });
    // Far longer than the closing delay, so a timer left over from the press would have closed the
    // sheet by now.
    await wait(1000);
    expect(screen.getByText('Campinas')).toBeOnTheScreen();
  });

  test('closing calls only the `onClose` of the content that shows', async () => {
    const [tellFirst, tellSecond] = [jest.fn(), jest.fn()];
    await show({ content: Variations, onClose: tellFirst });
    await show({ content: Cities, onClose: tellSecond });
    await press('Fechar');
    await wait(32);
    // The second request replaces the first one's `onClose` without running it.
    expect([tellFirst.mock.calls.length, tellSecond.mock.calls.length]).toEqual([0, 1]);
  });

  test('new content without a title keeps the one that shows; a close forgets it', async () => {
    await show({ content: Variations, title: 'Queijo minas' });
    await show({ content: Cities });
    expect(screen.getByText('Queijo minas')).toBeOnTheScreen();
    await act(async () => caller.current.handleCloseBottomSheet());
    await show({ content: Cities });
    expect(screen.queryByText('Queijo minas')).toBeNull();
  });
});
