/*
 * Takes the credential slot through filling, confirming, reading and emptying, and uses spies on
 * the keychain to imitate phones that refuse an entry. Restoring the mocks removes these spies but
 * is no substitute for emptying the slot, so tests that need a credential store it themselves.
 */
import * as Keychain from 'react-native-keychain';
import { credentialSlot } from './credentialSlot';

const prompt = { title: 'Login', cancel: 'Cancelar' };
const maria = { username: 'maria@exemplo.com.br', password: 'feira123' };
const joao = { username: 'joao@exemplo.com.br', password: 'feira456' };

afterEach(() => jest.restoreAllMocks());

test.each([
  ['TouchID', 'fingerprint'],
  ['Fingerprint', 'fingerprint'],
  ['FaceID', 'face'],
  ['Iris', 'face'],
  [null, null],
])('a phone with %s recognises its owner by %s', async (kind, biometry) => {
  jest.spyOn(Keychain, 'getSupportedBiometryType').mockResolvedValueOnce(kind as never);
  expect(await credentialSlot.biometry()).toBe(biometry);
});

test('the slot protects the last credential by finger or face, and a mere confirmation doesn’t change it', async () => {
  // A spy without its own implementation still calls the real function, so the credentials are
  // stored and the options recorded.
  const write = jest.spyOn(Keychain, 'setGenericPassword');
  await credentialSlot.fill(maria);
  await credentialSlot.fill(joao);
  // The confirmation writes its entry under its own service name, so João's credential stays as it
  // was.
  await credentialSlot.confirm(prompt);
  expect(await credentialSlot.read(prompt)).toEqual(joao);
  // Covers the writes of both `fill` calls and that of `confirm`; the options are the third
  // argument.
  for (const [, , options] of write.mock.calls)
    expect(options).toMatchObject({ accessControl: 'BiometryCurrentSet' });

  await credentialSlot.empty();
  expect([await credentialSlot.isFilled(), await credentialSlot.read(prompt)]).toEqual([false, null]);
});

test('a phone whose screen lock was off for a while can store a credential again', async () => {
  // Taken before the spy replaces it, so that the fake can still store entries.
  const write = Keychain.setGenericPassword;
  await credentialSlot.fill(maria);
  // Leaves an old entry under the name that `confirm` uses; Maria's is the old one for `fill`.
  await Keychain.setGenericPassword('old', 'old', { service: 'biometric-check' });
  jest.spyOn(Keychain, 'setGenericPassword').mockImplementation(async (username, password, options) => {
    // Writing over an existing entry fails here, so `confirm` and `fill` only succeed if they
    // remove the old one first.
    if (await Keychain.hasGenericPassword(options)) throw new Error('Key permanently invalidated');
    return write(username, password, options);
  });
  await credentialSlot.confirm(prompt);
  await credentialSlot.fill(joao);
  expect(await credentialSlot.read(prompt)).toEqual(joao);
});

test('an entry that the phone no longer releases counts as deleted', async () => {
  await credentialSlot.fill(maria);
  // Only this one read gets no entry, while Maria's is still stored. `isFilled` can therefore only
  // be false because `read` emptied the slot.
  jest.spyOn(Keychain, 'getGenericPassword').mockResolvedValueOnce(false);
  expect(await credentialSlot.read(prompt)).toBeNull();
  expect(await credentialSlot.isFilled()).toBe(false);
});
