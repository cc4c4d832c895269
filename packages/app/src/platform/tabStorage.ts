import type { DeviceStorage } from './storage';

/** What a browser's tab keeps until it is closed. A phone has no tabs. */
export const tabStorage: Pick<DeviceStorage, 'read' | 'write'> = { read: () => null, write: () => false };
