import { device } from './device';

export const metrics = {
  /** Read anew at each use: windows change their size, and phones are turned. */
  get device_width() {
    return device.width();
  },
  is_android: device.platform === 'android',
  is_ios: device.platform === 'ios',
};
