/*
 * Renders `Image` with a mocked `fetch` to check how SVG drawings load and report. A drawing is
 * fetched as text, so the mock decides what it contains and when it arrives, while a photo goes to
 * the phone's own image.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from './Image';

// The tests replace the global `fetch`; without this, one test's answers would reach the next.
afterEach(() => void jest.restoreAllMocks());

test('a phone shows photos and SVG drawings, each with its spoken name', async () => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue(new Response('<svg viewBox="0 0 8 4"><circle testID="apple" r="1"/></svg>'));
  const [onLoad, onLoadEnd] = [jest.fn(), jest.fn()];
  // The query checks that an address still counts as a drawing when `.svg` isn't its end.
  const drawing = { uri: 'https://pomarim.example/logo.svg?v=2' };
  await render(
    <>
      <Image source={{ uri: 'https://pomarim.example/photo.jpg' }} alt="Photo" width={80} />
      <Image source={drawing} alt="Logo" width={80} onLoad={onLoad} onLoadEnd={onLoadEnd} />
    </>,
  );
  expect(screen.getByLabelText('Photo')).toHaveStyle({ width: 80 });
  expect(screen.getByLabelText('Logo')).toHaveStyle({ width: 80 });
  await screen.findByTestId('apple');
  // Two pictures but one request: the photo doesn't go through `fetch`.
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(onLoad).toHaveBeenCalledTimes(1);
  expect(onLoadEnd).toHaveBeenCalledTimes(1);
});

test('a drawing that can’t be loaded is requested once, and only the latest listeners hear of it', async () => {
  // Filled in when `fetch` is called, so the test can answer after it has swapped the listeners.
  let answer: (response: Response) => void;
  jest.spyOn(globalThis, 'fetch').mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  const lost = { uri: 'https://pomarim.example/lost.svg' };
  const [before, onLoad, onError, onLoadEnd] = [jest.fn(), jest.fn(), jest.fn(), jest.fn()];
  await render(<Image source={lost} onError={before} onLoadEnd={before} />);
  // The same address with new listeners: the request under way must go on and report to these.
  await screen.rerender(<Image source={lost} onLoad={onLoad} onError={onError} onLoadEnd={onLoadEnd} />);
  await act(async () => answer(new Response('', { status: 404 })));
  expect(onError).toHaveBeenCalledTimes(1);
  expect(onLoadEnd).toHaveBeenCalledTimes(1);
  expect(onLoad).not.toHaveBeenCalled();
  expect(before).not.toHaveBeenCalled();
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('the late answer to an earlier address doesn’t replace a drawing', async () => {
  // Keeps one resolver per address, so that the answers can come in another order than the
  // requests.
  const answers: Record<string, (response: Response) => void> = {};
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((uri) => new Promise((resolve) => (answers[String(uri)] = resolve)));
  await render(<Image source={{ uri: 'apple.svg' }} />);
  await screen.rerender(<Image source={{ uri: 'pear.svg' }} />);
  // The current address is answered first and the replaced one last, when it could still overwrite
  // the pear.
  for (const fruit of ['pear', 'apple']) {
    await act(async () => answers[`${fruit}.svg`](new Response(`<svg><circle testID="${fruit}"/></svg>`)));
  }
  expect(screen.getByTestId('pear')).toBeOnTheScreen();
});
