import type { DeviceStorage } from './storage';

/** Stores texts for a browser tab until it is closed. Phones have no tabs. */
export const tabStorage: Pick<DeviceStorage, 'read' | 'write'> = { read: () => null, write: () => false };
