import { fireEvent, render, screen } from '@testing-library/react-native';
import { Touchable } from './Touchable';

const layout = (width: number, height: number) => ({
  nativeEvent: { layout: { x: 0, y: 0, width, height } },
});

test('an area smaller than a fingertip takes presses beyond its edges', async () => {
  await render(<Touchable accessibilityLabel="Remover" testID="button" />);
  await fireEvent(screen.getByTestId('button'), 'layout', layout(28, 50));
  expect(screen.getByTestId('button').props.hitSlop).toEqual({ left: 8, right: 8, top: 0, bottom: 0 });
});
