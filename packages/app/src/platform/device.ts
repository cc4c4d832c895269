import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Dimensions, Platform } from 'react-native';

export interface DeviceInfo {
  platform: 'android' | 'ios' | 'web';
  model: string;
  systemName: string;
  systemVersion: string;
  /** The version that system features depend on: the API level on Android. */
  platformVersion: string;
  appVersion: string;
  /** Stays the same as long as the app is installed. */
  uniqueId(): Promise<string>;
  /** The current width of the window in layout units. */
  width(): number;
}

const isAndroid = Platform.OS === 'android';

export const device: DeviceInfo = {
  platform: isAndroid ? 'android' : 'ios',
  model: Device.modelName ?? '',
  // an iPad reports "iPadOS", but whoever reads this name expects "iOS"
  systemName: isAndroid ? 'Android' : 'iOS',
  systemVersion: Device.osVersion ?? String(Platform.Version),
  platformVersion: String(Platform.Version),
  appVersion: Application.nativeApplicationVersion ?? '',
  uniqueId: async () =>
    (isAndroid ? Application.getAndroidId() : await Application.getIosIdForVendorAsync()) ?? '',
  width: () => Dimensions.get('window').width,
};
