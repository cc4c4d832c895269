/*
 * Runs the provider against a test gateway whose requests can be made to fail, and reads the
 * result through a small component that prints the app type, the flag and the start failure. Fake
 * timers drive the repeated requests, and a replaced foreground listener stands for a return to
 * the app. The recorded texts reveal states that show only briefly.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { client } from '~/client/client';
import { selectedFlagIdReactiveVar } from '~/client/variables';
import { COMPANY_QUERY } from '~/graphql/config/company';
import { openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { useApp } from './AppProvider';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
let mockReturnToApp = () => {};
jest.mock('~/platform/appState', () => ({
  onForegroundChange: (listener: (inForeground: boolean) => void) => {
    mockReturnToApp = () => listener(true);
    return () => {};
  },
}));

const seen: string[] = [];
function Retailer() {
  const { appType, configuration, hasFailedToStart } = useApp();
  const text = `${appType} ${configuration?.retailerFlagId} ${hasFailedToStart ? 'failed' : 'fine'}`;
  // A text is recorded when it differs from the last one, so repeated renders of the same state
  // count once.
  if (seen.at(-1) !== text) seen.push(text);
  return <Text>{text}</Text>;
}

const down = (operation: string) => ({ operation, times: 1000, error: { message: 'Out of order' } });

beforeEach(() => {
  // `setImmediate` stays real, so work scheduled with it goes on while the other timers wait to be
  // advanced.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  seen.length = 0;
});

test.each([
  ['Configuration', 'loading undefined failed'],
  ['Company', 'club null fine'],
])('a %s request that fails at the start is repeated until it succeeds', async (operation, meanwhile) => {
  const gateway = await openGateway();
  // The first request and one repeat fail; the next repeat gets an answer.
  gateway.control.next({ ...down(operation), times: 2 });
  await renderWithGateway(<Retailer />, { gateway });
  await screen.findByText(meanwhile);

  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText(meanwhile)).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await screen.findByText('phygital null fine');
  // A single entry shows that the state didn't flicker while the request was repeated: a refetch
  // after a failure doesn't count as loading.
  expect(seen.filter((text) => text === meanwhile)).toHaveLength(1);
});

test('the company of the last run is used while it can’t be fetched', async () => {
  const gateway = await openGateway();
  // This puts the company in the client's cache, from which the provider takes it while its own
  // request fails.
  await client.query({ query: COMPANY_QUERY });
  gateway.control.next(down('Company'));
  await renderWithGateway(<Retailer />, { gateway });
  await screen.findByText('phygital null fine');
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(gateway.control.requests({ operation: 'Company' }).length).toBeGreaterThan(2);
  expect(seen).toEqual(['loading undefined fine', 'phygital null fine']);
});

test('a return to the app fetches only terms and updates, and keeps what it has when they fail', async () => {
  const { gateway } = await renderWithGateway(<Retailer />);
  await screen.findByText('phygital null fine');
  const before = gateway.control.requests().length;
  ['LoyaltyTerms', 'CheckUpdate'].forEach((operation) => gateway.control.next(down(operation)));

  await act(async () => mockReturnToApp());
  // A minute passes without repeats, because terms and updates are asked for again by timer only
  // while no earlier answer exists.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(
    gateway.control
      .requests()
      .slice(before)
      .map(({ operation }) => operation),
  ).toEqual(['LoyaltyTerms', 'CheckUpdate']);
});

test('a closed retailer that opens again shows when the customer returns to the app', async () => {
  const gateway = await openGateway();
  const closed = { app: { active: false }, web: { active: false } };
  gateway.account('pomarim').changes.configuration = { ecommerce: closed, club: closed };
  await renderWithGateway(<Retailer />, { gateway });
  await screen.findByText('unavailable null fine');

  // The retailer is still closed at this return. The next one must ask again all the same, since a
  // closed retailer counts as lacking its configuration.
  await act(async () => mockReturnToApp());
  gateway.account('pomarim').changes.configuration = {};
  await act(async () => mockReturnToApp());
  expect(await screen.findByText('phygital null fine')).toBeOnTheScreen();
});

test('the last configuration stays while that of another retailer flag loads', async () => {
  await renderWithGateway(<Retailer />, { account: 'tresbandeiras' });
  await screen.findByText('club null fine');
  // With the record emptied, the old text can get in again only by a render after the flag
  // changes. Finding it, and no loading text, proves that the old configuration stayed.
  seen.length = 0;

  await act(async () => selectedFlagIdReactiveVar('hiper'));
  await screen.findByText('club hiper fine');
  expect(new Set(seen)).toEqual(new Set(['club null fine', 'club hiper fine']));
});
