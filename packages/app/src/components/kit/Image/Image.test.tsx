import { act, render, screen } from '@testing-library/react-native';
import { Image } from './Image';

afterEach(() => void jest.restoreAllMocks());

test('a phone shows photos and SVG drawings, each with its spoken name', async () => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue(new Response('<svg viewBox="0 0 8 4"><circle testID="apple" r="1"/></svg>'));
  await render(
    <>
      <Image source={{ uri: 'https://pomarim.example/photo.jpg' }} alt="Photo" width={80} />
      <Image source={{ uri: 'https://pomarim.example/logo.svg?v=2' }} alt="Logo" width={80} />
    </>,
  );
  expect(screen.getByLabelText('Photo')).toHaveStyle({ width: 80 });
  expect(screen.getByLabelText('Logo')).toHaveStyle({ width: 80 });
  await screen.findByTestId('apple');
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('a drawing that can’t be loaded is requested once, and only the latest `onError` hears of it', async () => {
  let answer: (response: Response) => void;
  jest.spyOn(globalThis, 'fetch').mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  const lost = { uri: 'https://pomarim.example/lost.svg' };
  const [before, onError] = [jest.fn(), jest.fn()];
  await render(<Image source={lost} onError={before} />);
  await screen.rerender(<Image source={lost} onError={onError} />);
  await act(async () => answer(new Response('', { status: 404 })));
  expect(onError).toHaveBeenCalledTimes(1);
  expect(before).not.toHaveBeenCalled();
  expect(fetch).toHaveBeenCalledTimes(1);
});
