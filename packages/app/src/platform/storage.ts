import { createMMKV } from 'react-native-mmkv';

/** Stores texts on the device. They can be read at once, before the first render. Nothing secret belongs here. */
export interface DeviceStorage {
  read(key: string): string | null;
  /** Returns false if there is no room; the earlier text then stays. */
  write(key: string, text: string): boolean;
  remove(key: string): void;
}

const store = createMMKV();

export const storage: DeviceStorage = {
  read: (key) => store.getString(key) ?? null,
  write(key, text) {
    try {
      store.set(key, text);
      return true;
    } catch {
      return false;
    }
  },
  remove: (key) => void store.remove(key),
};
