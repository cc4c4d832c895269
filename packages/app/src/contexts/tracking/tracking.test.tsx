/*
 * Plays a guest and then a customer with a chosen store and unit against a test gateway. It checks
 * both ways of tracking: the properties passed to `sendEvent`, and the variables of the mutations
 * that reach the gateway.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { sendEvent } from '~/platform/analytics';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { useApp } from '../app/AppProvider';
import { useConsumer } from '../session/ConsumerProvider';
import { trackUser, useTrackUserClick } from './trackUser';
import { useMixPanel } from './useMixPanel';

jest.mock('~/platform/analytics', () => ({ sendEvent: jest.fn() }));

/**
 * Each text appears only when the data behind it is there, so finding the text is also how the
 * test waits for the company, the store and the unit.
 */
function Shop() {
  const { company } = useApp();
  const { favoriteStore, favoriteUnit } = useConsumer();
  const { track } = useMixPanel();
  const { trackUserClick } = useTrackUserClick();
  return (
    <>
      {company && <Text onPress={() => track({ eventName: 'App open', screen: 'home' })}>Open</Text>}
      {favoriteStore && favoriteUnit && (
        <Text onPress={() => trackUserClick({ clickTargetId: '7', clickTargetType: 'NOTIFICATION' })}>
          Message
        </Text>
      )}
    </>
  );
}

test('analytics and the gateway learn who opened what, and where', async () => {
  const gateway = await openGateway();
  // A function, so that it lists the requests made up to the moment of the call.
  const tracked = () => gateway.control.requests().filter(({ operation }) => operation.startsWith('Track'));
  await renderWithGateway(<Shop />, { gateway });
  await fireEvent.press(await screen.findByText('Open'));
  await trackUser('Home');
  expect(jest.mocked(sendEvent).mock.lastCall?.[2]).toMatchObject({
    AppType: 'Phygital',
    Domain: 'pomarim.example',
    User: {},
    LoggedIn: false,
    screen: 'home',
  });

  // These changes render the mounted components again, so they belong in `act`.
  await act(async () => {
    selectedStoreIdReactiveVar('101');
    selectedUnitIdReactiveVar('64f0c1a2b3d4e5f600000002');
    await logInAs();
  });
  await screen.findByText('Message');
  // At 01:30 UTC on 1 January it is still 22:30 on 31 December in São Paulo, so a timestamp in the
  // wrong zone would show in the year as well. `setTimeout` and `setImmediate` stay real, so that
  // code waiting for them goes on.
  jest.useFakeTimers({ now: new Date('2026-01-01T01:30:00Z'), doNotFake: ['setImmediate', 'setTimeout'] });
  await fireEvent.press(screen.getByText('Open'));
  await fireEvent.press(screen.getByText('Message'));
  await trackUser('Sales');

  expect(jest.mocked(sendEvent).mock.lastCall?.[2]).toMatchObject({
    EcommerceStoreID: '7001',
    ClubUnitName: 'Pomarim Estação',
    User: { id: 'maria', gender: 'F' },
    LoggedIn: true,
  });
  // The guest's screen has no unit and sends 'none'. The click prefers the store's id, '101', and
  // sends the mocked instant in milliseconds, whereas the last screen sends the unit's `id_erp`
  // and the time in Brazil. The array must match in length too, so an extra tracking request would
  // fail here.
  expect(tracked().map(({ variables }) => variables)).toMatchObject([
    { screen: 'Home', generalTrackingInfo: { unitId: 'none' } },
    {
      userClickInfo: { click_target_id: '7', click_target_type: 'NOTIFICATION' },
      generalTrackingInfo: { unitId: '101', timestamp: '1767231000000' },
    },
    {
      screen: 'Sales',
      generalTrackingInfo: { unitId: '0002', timestamp: '2025-12-31 22:30:00' },
      userTrackingInfo: { activity: 'ACTIVE', os: 'IOS', app_store_version: '1.0.0/1' },
    },
  ]);
});
