/*
 * Checks that `network` holds back the states in which a phone is still finding out, both when
 * asked and when subscribed to.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { network } from './network';

const state = (type: string, isInternetReachable: boolean | null) =>
  ({ type, isConnected: type !== 'none', isInternetReachable }) as NetInfoState;

const findingOut = [state('unknown', false), state('wifi', null)];
/**
 * A reachable internet counts even with an unknown type.
 */
const found = [state('wifi', true), state('none', false), state('unknown', true)];

test('nothing is reported until the phone knows the state of the network', async () => {
  const fetch = jest.mocked(NetInfo.fetch);
  // The first two answers make `fetch` ask again; the third is returned.
  for (const answer of [...findingOut, found[1]]) fetch.mockResolvedValueOnce(answer);
  expect(await network.fetch()).toBe(found[1]);

  const listener = jest.fn();
  network.subscribe(listener);
  // The handler that `network` gave to NetInfo.
  const report = jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0];
  for (const change of [...findingOut, ...found]) report?.(change);
  expect(listener.mock.calls.flat()).toEqual(found);
});
