import { createMMKV } from 'react-native-mmkv';

/** Texts that the device keeps, readable before the first render. Nothing secret belongs here. */
export interface DeviceStorage {
  read(key: string): string | null;
  /** False when there is no room for the text; what was stored before stays. */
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
