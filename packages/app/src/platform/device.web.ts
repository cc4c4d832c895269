/*
 * Describes a browser in the shape of a phone's device: names are fixed, versions mostly empty,
 * and only the id and the width are worked out at each call.
 */
import { Dimensions } from 'react-native';
import { buildValues } from './buildValues';
import { channel } from './channel';
import type { DeviceInfo } from './device';
import { storage } from './storage';
import { randomUuid } from './uuid';

const idKey = 'device-id';

export const device: DeviceInfo = {
  platform: 'web',
  model: 'Browser',
  systemName: 'Web',
  systemVersion: '',
  platformVersion: '',
  appVersion: buildValues().APP_VERSION_CODE_ANDROID ?? '',
  async uniqueId() {
    if (channel === 'web') return randomUuid(); // the storefront doesn't identify its visitors' browsers
    // The first call makes an id and stores it, so later calls find the same one.
    const id = storage.read(idKey) ?? randomUuid();
    storage.write(idKey, id);
    return id;
  },
  width: () => Dimensions.get('window').width,
};
