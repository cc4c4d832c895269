/*
 * Starts `secureStorage` repeatedly on the same keychain and storage, as a phone does when the app
 * is launched again. The second test needs the token that the first one leaves behind.
 */
import * as keychain from 'react-native-keychain';
import { createPhone } from '~/testing/phone';

const mockPhone = createPhone();
jest.mock('./storage', () => ({ storage: mockPhone.storage }));

const start = () => {
  // The check for a former install runs when the module loads, so each start needs a fresh copy.
  jest.resetModules();
  // an iPhone keeps these secrets when the app is deleted
  jest.doMock('react-native-keychain', () => keychain);
  return (require('./secureStorage') as typeof import('./secureStorage')).secureStorage;
};

test('a new install deletes the secrets of an earlier one, and then keeps its own', async () => {
  await keychain.setGenericPassword('maria', 'feira123');
  await keychain.setGenericPassword('token', 'former', { service: 'token' });
  expect(await start().read('token')).toBeNull();
  expect(await keychain.hasGenericPassword()).toBe(false);

  await start().write('token', 'own');
  expect(await start().read('token')).toBe('own');
});

test('an update keeps the secrets of earlier versions', async () => {
  mockPhone.stored.clear();
  // The "installed" mark is gone, but "cache" alone shows that the app has run before.
  mockPhone.stored.set('cache', '{}');
  expect(await start().read('token')).toBe('own');
});
