import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

const { ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;

/** Android lets a site know the position only where the app may know it. Elsewhere the site asks for itself. */
export async function allowPosition(reason: Rationale): Promise<void> {
  if (Platform.OS === 'android') await PermissionsAndroid.request(ACCESS_FINE_LOCATION, reason);
}
