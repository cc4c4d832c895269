/*
 * Tests the app's screen together with its provider: the offline notice, loading more at the foot,
 * pulling to refresh, and the rule for when a marker counts as seen. The network is replaced by a
 * mock whose listener the tests call themselves, and scroll events are made by hand with fixed
 * sizes.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { ConnectionProvider } from '~/contexts/connection/ConnectionProvider';
import type { NetworkState } from '~/platform/network';
import { Screen } from './Screen';
import { ScreenProvider, useScreen } from './ScreenProvider';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with `mock`.
 */
let mockTellNetwork: (state: NetworkState) => void;
jest.mock('~/platform/network', () => ({
  network: {
    fetch: async () => ({ isConnected: true, isInternetReachable: true }),
    subscribe: (listener: typeof mockTellNetwork) => {
      // Keeps the provider's listener, so that `connect` can report a change of network at will.
      mockTellNetwork = listener;
      return () => {};
    },
  },
}));
const connect = (isConnected: boolean) =>
  act(async () => mockTellNetwork({ isConnected, isInternetReachable: isConnected }));

// The refresh test steps over its two seconds with these timers.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `left` is the content still below the visible part: 300 + 700 = 1000 has been reached, out of
 * 1000 + `left`.
 */
const scrolled = (left: number) => ({
  nativeEvent: {
    layoutMeasurement: { width: 390, height: 700 },
    contentOffset: { x: 0, y: 300 },
    contentSize: { width: 390, height: 1000 + left },
  },
});

test('without internet only the notice shows; afterwards the screen still has its state', async () => {
  // Shows a value that lives in the screen's provider, not in the component itself.
  const Marker = () => {
    const { onIntersectionPointChanged, instersectionPoint } = useScreen();
    return <Text onPress={() => onIntersectionPointChanged(500)}>{`Marca em ${instersectionPoint}`}</Text>;
  };
  await render(
    <ConnectionProvider>
      <Screen title="Carrinho" Footer={<Text>Avançar</Text>}>
        <Marker />
      </Screen>
    </ConnectionProvider>,
  );
  await fireEvent.press(screen.getByText('Marca em null'));

  await connect(false);
  expect(screen.getByText('Você está sem uma conexão de internet')).toBeOnTheScreen();
  for (const text of ['Carrinho', 'Avançar', /Marca/]) expect(screen.queryByText(text)).toBeNull();

  // The marker is mounted anew, yet it shows 500: the provider stays in place while the notice
  // replaces what is inside it.
  await connect(true);
  for (const text of ['Carrinho', 'Avançar', 'Marca em 500'])
    expect(screen.getByText(text)).toBeOnTheScreen();
});

test('scrolling that ends near the foot loads more; pulling down refreshes for two seconds', async () => {
  const [onEndReached, onRefresh] = [jest.fn(), jest.fn()];
  await render(
    <Screen
      onEndReached={onEndReached}
      refreshControlEnable
      onRefreshScrollView={onRefresh}
      ScrollViewProps={{ testID: 'scroll' }}
    />,
  );
  const list = screen.getByTestId('scroll');
  // The limit is exclusive: with 30 left nothing loads, with 29.9 it does.
  await fireEvent(list, 'momentumScrollEnd', scrolled(30));
  expect(onEndReached).not.toHaveBeenCalled();
  await fireEvent(list, 'momentumScrollEnd', scrolled(29.9));
  expect(onEndReached).toHaveBeenCalledTimes(1);

  // Looks the list up again at each call, because its props change with each render.
  const refreshing = () => screen.getByTestId('scroll').props.refreshControl.props.refreshing;
  await act(async () => list.props.refreshControl.props.onRefresh());
  expect([onRefresh.mock.calls.length, refreshing()]).toEqual([1, true]);
  await act(async () => void jest.advanceTimersByTime(2000));
  expect(refreshing()).toBe(false);
});

test('a marker counts as seen once the bottom of the screen has reached it', async () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 800, scale: 1, fontScale: 1 });
  const { result } = await renderHook(useScreen, { wrapper: ScreenProvider });
  const mark = (y: number) => act(async () => result.current.onIntersectionPointChanged(y));
  // otherwise a bar that replaces the marked content would show for a moment
  expect(result.current.isIntersecting).toBe(true);
  // Nothing has scrolled yet, so the mocked window height of 800 decides: 1001 lies below it, and
  // 500 further down lies within.
  await mark(1001);
  expect(result.current.isIntersecting).toBe(false);

  await mark(500);
  expect(result.current.isIntersecting).toBe(true);
  await mark(0);
  expect(result.current.isIntersecting).toBe(true);
  await mark(1001);
  expect(result.current.isIntersecting).toBe(false);
  // This scroll puts the visible bottom at 300 + 700 = 1000, one short of the marker at 1001. A
  // marker at exactly 1000 counts as reached.
  await act(async () => result.current.onScroll(scrolled(0).nativeEvent));
  expect(result.current.isIntersecting).toBe(false);
  await mark(1000);
  await act(async () => result.current.onScroll(scrolled(0).nativeEvent));
  expect(result.current.isIntersecting).toBe(true);
  await mark(1000);
  expect(result.current.isIntersecting).toBe(true);

  // Without the remembered scroll, the same 1000 is measured against the window again and is out
  // of sight.
  await act(async () => void result.current.forgetScroll());
  await mark(1000);
  expect(result.current.isIntersecting).toBe(false);
});
