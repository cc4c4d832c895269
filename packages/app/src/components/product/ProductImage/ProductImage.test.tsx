/*
 * Follows one mounted picture through a failed load, a new address and an empty one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ProductImage } from './ProductImage';

test('a picture that fails to load disappears, and the next one shows', async () => {
  // The picture is `aria-hidden`, so a plain query wouldn't find it even while it is drawn.
  const drawn = () => screen.queryByTestId('picture', { includeHiddenElements: true });
  await render(<ProductImage imageUrl="https://shop.example/lost.webp" />);
  await fireEvent(drawn()!, 'error');
  expect(drawn()).toBeNull();

  // Rerendering keeps the component's state, so this shows that an earlier failure doesn't stick
  // to the next address.
  await screen.rerender(<ProductImage imageUrl="https://shop.example/rice.webp" />);
  expect(drawn()).toHaveProp('source', { uri: 'https://shop.example/rice.webp' });

  await screen.rerender(<ProductImage imageUrl="" />);
  expect(drawn()).toBeNull();
});
