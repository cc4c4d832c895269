/*
 * Drives the overlay through its static functions, as other modules do, and reads the result from
 * the rendered tree. The overlay, the waiting callback and the timer are module variables that
 * outlive a test, so each test ends with a hide. Fake timers make the durations exact.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { defaultColors } from '~/theme/colors';
import { Animation } from './Animation';

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  // Comes before the real timers return, so that a hide timer still running is cleared by the same
  // clock that set it.
  await act(async () => Animation.hide());
  jest.useRealTimers();
});

const mount = () => render(<Animation ref={Animation.setRef} />);
const show = (...request: Parameters<typeof Animation.show>) => act(async () => Animation.show(...request));
const hide = () => act(async () => Animation.hide());
const wait = (time: number) => act(async () => void jest.advanceTimersByTime(time));

/**
 * Tells the states apart by structure: no tree means hidden, and a root other than a Modal is the
 * spinner. Inside the Modal only the background differs, so any colour but the danger one counts
 * as success.
 */
function shown() {
  const overlay = screen.toJSON();
  if (!overlay) return 'nothing';
  if (overlay.type !== 'Modal') return 'spinner';
  const [ground] = overlay.children as (typeof overlay)[];
  const { backgroundColor } = StyleSheet.flatten(ground.props.style);
  return backgroundColor === defaultColors.danger.backgroundColor ? 'error' : 'success';
}

// "warning" has no image of its own and so falls back to the spinner, yet it still hides after the
// default time.
test.each([
  ['success', undefined, 'success', 2500],
  ['error', {}, 'error', 2500],
  ['success', { duration: 500 }, 'success', 500],
  ['warning', undefined, 'spinner', 2500],
  ['loading', undefined, 'spinner', 2500],
] as const)('%s with %o shows %s for %i ms', async (type, options, expected, duration) => {
  await mount();
  await show(type, options);
  // Checks both sides of the limit: with 2500 the overlay is still there at 2499 and gone at 2500.
  await wait(duration - 1);
  expect(shown()).toBe(expected);
  await wait(1);
  expect(shown()).toBe('nothing');
});

test('a spinner that does not hide by itself stays until it is hidden', async () => {
  await mount();
  await show('loading', { autoHide: false });
  await wait(60_000);
  expect(shown()).toBe('spinner');
  await hide();
  expect(shown()).toBe('nothing');
});

test('the callback runs once, when the overlay has hidden, and may show another overlay', async () => {
  const last = jest.fn();
  const first = jest.fn(() => Animation.show('error', { callback: last }));
  await mount();
  await show('success', { callback: first });
  await wait(2500);
  expect(first).toHaveBeenCalledTimes(1);
  expect(shown()).toBe('error');
  await wait(2500);
  // Nothing is pending any more, so this extra hide must not run either callback a second time.
  await hide();
  expect([first, last].map((callback) => callback.mock.calls.length)).toEqual([1, 1]);
});

test('an overlay that replaces another one shows for its own full time', async () => {
  await mount();
  await show('loading');
  await wait(2000);
  await show('success');
  // Now at 4000 ms. The spinner's timer would have fired at 2500; the success overlay's own is due
  // at 4500.
  await wait(2000);
  expect(shown()).toBe('success');
});

test('without an overlay nothing shows, and the callback waits for the next hide', async () => {
  const callback = jest.fn();
  const { unmount } = await mount();
  await unmount();
  expect(Animation.getRef()).toBeNull();
  // With no overlay mounted, show stores the callback but starts no timer, and hide returns early.
  // The callback therefore survives until the first hide after the next mount, even though nothing
  // was visible.
  await show('success', { callback });
  await wait(2500);
  await hide();
  expect(callback).not.toHaveBeenCalled();
  await mount();
  expect(shown()).toBe('nothing');
  await hide();
  expect(callback).toHaveBeenCalledTimes(1);
});
