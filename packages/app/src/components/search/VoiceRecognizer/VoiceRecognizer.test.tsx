/*
 * Takes the voice search through its sheets with a mocked speech module. The mock keeps the
 * listener that the app passes to `listen`, and the tests call it to report a start, a text or a
 * failure. Fake timers drive the waits, so a test can stop one millisecond before a deadline.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SnackBarProvider } from '~/components/kit/SnackBar/SnackBarProvider';
import type { Listener } from '~/platform/speech/types';
import { VoiceRecognizer } from './VoiceRecognizer';

/**
 * The name has to start with `mock`: Jest lifts `jest.mock` above the imports and lets its factory
 * use only such outer variables. Nothing resets `listener` between tests; it is cleared only by
 * the function that `listen` returns.
 */
const mockSpeech = { isAllowed: true, listener: undefined as Listener | undefined };
jest.mock('~/platform/speech', () => ({
  speech: {
    isAvailable: () => true,
    askPermission: async () => mockSpeech.isAllowed,
    listen(_: string, listener: Listener) {
      mockSpeech.listener = listener;
      return () => (mockSpeech.listener = undefined);
    },
  },
}));

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The asynchronous `act` also lets promises and renders that the timers set off settle before the
 * test goes on.
 */
const wait = (time: number) => act(async () => void jest.advanceTimersByTime(time));
const hear = (...texts: string[]) => act(async () => mockSpeech.listener!.onText(texts));
/** The message is still transparent while it fades in. */
const message = () => screen.queryByText(/^Não conseguimos ouvir/, { includeHiddenElements: true });

/**
 * Renders the button, presses it and, if the microphone is allowed, reports that listening has
 * started. After a refusal it stops at the press, because no listener is expected then.
 */
async function startListening({ isAllowed = true } = {}) {
  mockSpeech.isAllowed = isAllowed;
  const onRecognitionEnd = jest.fn();
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <SnackBarProvider>
        <VoiceRecognizer onRecognitionEnd={onRecognitionEnd} />
      </SnackBarProvider>
    </SafeAreaProvider>,
  );
  await press('Buscar por voz');
  if (isAllowed) await act(async () => mockSpeech.listener!.onStart());
  return onRecognitionEnd;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('searches for the last text in lower case, once no other has come for a moment', async () => {
  const onRecognitionEnd = await startListening();
  await hear('Leite');
  await wait(800);
  await hear('Leite Integral', 'Leite integral');
  expect(screen.getByText('"Leite Integral"')).toBeOnTheScreen();
  // Each text starts the wait anew. By now 800 + 1199 = 1999 ms have passed since the first text,
  // but the second is still one millisecond short of its 1200.
  await wait(1199);
  expect(onRecognitionEnd).not.toHaveBeenCalled();
  await wait(1);
  expect(onRecognitionEnd.mock.calls).toEqual([['leite integral']]);
  // An empty listener proves that the app has called the stop function, not just sent the text.
  expect(mockSpeech.listener).toBeUndefined();
});

test('what was heard before the sheet was closed is dropped', async () => {
  const onRecognitionEnd = await startListening();
  await hear('leite');
  await press('Fechar');
  await wait(100); // the sheet takes a moment to close
  // Outlasts both the 1200 ms before a text is sent and the 5000 ms before the message appears, so
  // a timer that survived the closing would show up here.
  await wait(6000);
  expect(onRecognitionEnd).not.toHaveBeenCalled();
  expect(message()).toBeNull();
});

test('says after five seconds that it has heard nothing, and listens again', async () => {
  const onRecognitionEnd = await startListening();
  await wait(5000);
  expect(message()).toBeOnTheScreen();
  await press('Falar de novo');
  await act(async () => mockSpeech.listener!.onStart());
  await hear('pão');
  await wait(1200);
  expect(onRecognitionEnd).toHaveBeenCalledWith('pão');
});

test('a refused microphone is explained, whether it was refused before or just now', async () => {
  await startListening({ isAllowed: false });
  expect(screen.getByText('Microfone desativado')).toBeOnTheScreen();
  expect(mockSpeech.listener).toBeUndefined();
  await press('Cancelar');
  await wait(500);

  // Now the permission is granted, and it is the recogniser that fails after the start. Its `true`
  // has to lead to the same sheet as a refusal at the outset.
  mockSpeech.isAllowed = true;
  await press('Buscar por voz');
  await act(async () => mockSpeech.listener!.onFailure(true));
  await wait(500);
  expect(screen.getByText('Microfone desativado')).toBeOnTheScreen();
});
