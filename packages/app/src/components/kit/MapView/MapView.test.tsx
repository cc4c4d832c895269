/*
 * Checks which points can be confirmed, and where a new place starts, with a plain view in place
 * of the native map. The test fires the region changes that a finger would cause, then presses the
 * button and looks at what the callback received.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { MapView } from './MapView';

const mockAnimate = jest.fn();
// Jest lifts this call above the imports, so the factory loads its modules itself and may use
// outer variables only if their names begin with "mock".
jest.mock('react-native-maps', () => {
  const { createElement, useImperativeHandle } = require('react');
  const { View } = require('react-native');
  const Map = ({ ref, ...props }: { ref: React.Ref<unknown> }) => {
    useImperativeHandle(ref, () => ({ animateToRegion: mockAnimate }));
    return createElement(View, { testID: 'map', ...props });
  };
  return { __esModule: true, default: Map, Circle: View, Marker: View };
});

const onConfirm = jest.fn();
const home = { lat: -22.893, lng: -47.0225 };
/** A thousandth of a degree is about 111 metres. */
const north = (thousandths: number) => ({ ...home, lat: home.lat + thousandths / 1000 });

const map = (coords?: typeof home) => (
  <SafeAreaProvider
    initialMetrics={{
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 0, right: 0, bottom: 0, left: 0 },
    }}
  >
    <MapView isOpen coords={coords} onClose={jest.fn()} onConfirm={onConfirm} />
  </SafeAreaProvider>
);
const moveTo = ({ lat, lng }: typeof home) =>
  fireEvent(screen.getByTestId('map'), 'regionChange', { latitude: lat, longitude: lng });
const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirmar endereço' }));

test('a point can be confirmed only near the place where the map opened', async () => {
  const { rerender } = await render(map());
  expect(screen.queryByTestId('map')).toBeNull();

  await rerender(map(home));
  await confirm();
  expect(onConfirm).toHaveBeenLastCalledWith(home);
  await moveTo(north(13));
  await confirm();
  expect(onConfirm).toHaveBeenLastCalledWith(north(13));

  // About 2442 metres away, beyond the 2000 allowed, so the call count stays at 2 and the map is
  // sent home. The 13 thousandths before were about 1443 metres.
  await moveTo(north(22));
  await confirm();
  expect(onConfirm).toHaveBeenCalledTimes(2);
  expect(mockAnimate).toHaveBeenCalledWith(
    expect.objectContaining({ latitude: home.lat }),
    expect.any(Number),
  );

  // another address nearby begins at its own place
  await rerender(map(north(5)));
  // The mocked map never really went back, so the last point reported is still 22 thousandths
  // north. That is only about 1890 metres from the new start and would be accepted if the choice
  // weren't started afresh for each place.
  await confirm();
  expect(onConfirm).toHaveBeenLastCalledWith(north(5));
});
