/*
 * Checks that the carousel draws nothing until it has been measured, then sizes its slides and
 * draws only the first few.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Carousel } from './Carousel';

const products = Array.from({ length: 12 }, (_, index) => ({ id: `${index + 1}` }));

test('slides share the width, and the first ones are drawn at once', async () => {
  await render(
    <Carousel
      data={products}
      slidesPerView={2.5}
      keyExtractor={({ id }) => id}
      renderItem={({ id }) => <Text>{id}</Text>}
      featuredItem={{ id: '' }}
    />,
  );
  // No layout event has come yet, so the width is null.
  expect(screen.queryAllByText(/\d/)).toHaveLength(0);
  await fireEvent(screen.getByLabelText('Carrossel'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  const slides = screen.getAllByText(/\d/);
  // 2.5 slides per view give Math.ceil(3.5) = 4 initial slides.
  expect(slides.map(({ props }) => props.children)).toEqual(['1', '2', '3', '4']);
  // 300 / 2.5 = 120; only the first slide has no margin.
  expect(slides[1].parent).toHaveStyle({ width: 120, marginLeft: 8 });
});
