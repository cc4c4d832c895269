import Constants from 'expo-constants';
import { Dimensions } from 'react-native';
import type { DeviceInfo } from './device';
import { randomUuid } from './uuid';

const idKey = 'device-id';

export const device: DeviceInfo = {
  platform: 'web',
  model: 'Browser',
  systemName: 'Web',
  systemVersion: '',
  appVersion: Constants.expoConfig?.version ?? '',
  // eslint-disable-next-line require-await
  async uniqueId() {
    const id = localStorage.getItem(idKey) ?? randomUuid();
    localStorage.setItem(idKey, id);
    return id;
  },
  width: () => Dimensions.get('window').width,
};
