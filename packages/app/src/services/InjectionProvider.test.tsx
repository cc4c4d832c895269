/*
 * Tests that useInjection takes services from the provider's container, which creates them late
 * and shares them, and that it fails with a telling message when there is no provider.
 */
import { renderHook } from '@testing-library/react-native';
import { container, InjectionProvider, Service, useInjection } from '.';
import { createContainer } from './createContainer';

test('all screens share one instance, which is created when it is first needed', async () => {
  const make = jest.fn(() => ({ getCurrentLocation: async () => ({ lat: 0, lng: 0 }) }));
  // Only the location service is replaced. The others are passed on to the app's container, and
  // only when they are asked for.
  const own = createContainer({
    LocationService: make,
    PostalCodeService: () => container.resolve(Service.PostalCode),
    PlacesService: () => container.resolve(Service.Places),
    ReverseGeocoding: () => container.resolve(Service.ReverseGeocoding),
    Geocoding: () => container.resolve(Service.Geocoding),
  });
  // Building the container must not create the service yet.
  expect(make).not.toHaveBeenCalled();

  const wrapper = ({ children }: React.PropsWithChildren) => (
    <InjectionProvider container={own}>{children}</InjectionProvider>
  );
  // The two hooks are rendered in separate trees, so the shared instance can only come from the
  // container.
  const one = await renderHook(() => useInjection(Service.Location), { wrapper });
  const other = await renderHook(() => useInjection(Service.Location), { wrapper });
  expect(one.result.current).toBe(other.result.current);
  expect(make).toHaveBeenCalledTimes(1);
});

test('outside the provider, the error names what is missing', async () => {
  // React logs errors thrown while rendering, which would clutter the output of a test that
  // expects one.
  jest.spyOn(console, 'error').mockImplementation();
  await expect(renderHook(() => useInjection(Service.Location))).rejects.toThrow(
    'container not informed to InjectionProvider',
  );
});
