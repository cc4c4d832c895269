import { fireEvent, render, screen } from '@testing-library/react-native';
import { ProductImage } from './ProductImage';

test('a picture that failed makes room for the next one', async () => {
  const drawn = () => screen.queryByTestId('picture', { includeHiddenElements: true });
  await render(<ProductImage imageUrl="https://shop.example/lost.webp" />);
  await fireEvent(drawn()!, 'error');
  expect(drawn()).toBeNull();

  await screen.rerender(<ProductImage imageUrl="https://shop.example/rice.webp" />);
  expect(drawn()).toHaveProp('source', { uri: 'https://shop.example/rice.webp' });

  await screen.rerender(<ProductImage imageUrl="" />);
  expect(drawn()).toBeNull();
});
