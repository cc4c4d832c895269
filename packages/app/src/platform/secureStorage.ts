import * as Keychain from 'react-native-keychain';

export interface SecureStorage {
  read(name: string): Promise<string | null>;
  write(name: string, secret: string): Promise<unknown>;
  remove(name: string): Promise<unknown>;
}

export const secureStorage: SecureStorage = {
  async read(name) {
    const entry = await Keychain.getGenericPassword({ service: name });
    return entry ? entry.password : null;
  },
  write: (name, secret) => Keychain.setGenericPassword(name, secret, { service: name }),
  remove: (name) => Keychain.resetGenericPassword({ service: name }),
};
