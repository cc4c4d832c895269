/*
 * Renders a photo and an SVG side by side, with fetch replaced by a fixed drawing, and checks
 * their labels, their widths and how often fetch was called.
 */
import { render, screen } from '@testing-library/react-native';
import { Image } from './Image';

test('a phone shows photos and drawings alike, and says what they are', async () => {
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
  // The drawing appears only after the mocked answer has been read, hence the wait.
  await screen.findByTestId('apple');
  // One call for two images: the drawing's, whose address ends in a query after ".svg".
  expect(fetch).toHaveBeenCalledTimes(1);
});
