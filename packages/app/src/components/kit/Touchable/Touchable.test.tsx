/*
 * Covers two things a press area adds: reach beyond the edges of a small button, and ignoring a
 * quick second press that lands on another button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Touchable } from './Touchable';

const layout = (width: number, height: number) => ({
  nativeEvent: { layout: { x: 0, y: 0, width, height } },
});

test('an area smaller than a fingertip takes presses beyond its edges', async () => {
  await render(<Touchable accessibilityLabel="Remover" testID="button" />);
  await fireEvent(screen.getByTestId('button'), 'layout', layout(28, 50));
  // The width lacks 44 - 28 = 16 points, split into 8 on each side; a height of 50 already
  // suffices.
  expect(screen.getByTestId('button').props.hitSlop).toEqual({ left: 8, right: 8, top: 0, bottom: 0 });
});

const place = { pageX: 300, pageY: 800 };
/**
 * The last press is remembered in a module across tests, so this clock must never run backwards.
 */
let now = 0;

// In the row with the moved finger, the distance is about 21 points. The 13 beyond the spread of 8
// count 50 ms each, so 400 ms seem like 1061, still under the longer limit.
test.each([
  ['something else that has come under the finger', place, 400, {}, false],
  ['something else after a moment', place, 600, {}, true],
  ['what can’t be taken back', place, 1000, { needsLook: true }, false],
  ['that by a quick finger that has moved', { pageX: 315, pageY: 815 }, 400, { needsLook: true }, false],
  ['that after a longer moment', place, 1200, { needsLook: true }, true],
  ['something else beside it', { pageX: 300, pageY: 750 }, 300, {}, true],
  ['something else by a key or a screen reader', {}, 300, {}, true],
  ['the next button of a series', place, 300, { series: 'back' }, true],
])('a second press on %s', async (_, secondPlace, later, props, counts) => {
  const press = async (testID: string, at: object) => {
    const currentTarget = screen.getByTestId(testID);
    await fireEvent.press(currentTarget, { currentTarget, nativeEvent: { ...at, timestamp: now } });
  };
  const onPress = jest.fn();
  const button = (name: string) => (
    <Touchable {...props} accessibilityLabel={name} testID={name} onPress={() => onPress(name)} />
  );
  await render(
    <>
      {button('first')}
      {button('second')}
    </>,
  );
  // Puts the remembered press of the row before far beyond both limits.
  now += 5000;
  for (const name of ['first', 'first']) await press(name, place);
  now += later;
  await press('second', secondPlace);
  expect(onPress.mock.calls.flat()).toEqual(['first', 'first', ...(counts ? ['second'] : [])]);
});
