import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

const { ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;

/** On Android a website can only read the position if the app may. On other systems the website asks by itself. */
export async function allowPosition(reason: Rationale): Promise<void> {
  if (Platform.OS === 'android') await PermissionsAndroid.request(ACCESS_FINE_LOCATION, reason);
}
