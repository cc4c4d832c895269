import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Dimensions, Platform } from 'react-native';

export interface DeviceInfo {
  platform: 'android' | 'ios' | 'web';
  model: string;
  systemName: string;
  systemVersion: string;
  /** The number that programs go by: on Android the API level. */
  platformVersion: string;
  appVersion: string;
  /** Stays the same for as long as the app is installed. */
  uniqueId(): Promise<string>;
  /** The window's width in layout units, now. */
  width(): number;
}

const isAndroid = Platform.OS === 'android';

export const device: DeviceInfo = {
  platform: isAndroid ? 'android' : 'ios',
  model: Device.modelName ?? '',
  // an iPad calls its system "iPadOS", which no reader of this name knows
  systemName: isAndroid ? 'Android' : 'iOS',
  systemVersion: Device.osVersion ?? String(Platform.Version),
  platformVersion: String(Platform.Version),
  appVersion: Application.nativeApplicationVersion ?? '',
  uniqueId: async () =>
    (isAndroid ? Application.getAndroidId() : await Application.getIosIdForVendorAsync()) ?? '',
  width: () => Dimensions.get('window').width,
};
