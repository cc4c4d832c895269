import { device } from './device';

export const metrics = {
  /** A getter, because the width changes when a window is resized or a phone is turned. */
  get device_width() {
    return device.width();
  },
  is_android: device.platform === 'android',
  is_ios: device.platform === 'ios',
};
