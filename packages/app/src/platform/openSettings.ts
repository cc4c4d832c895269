import { Linking } from 'react-native';

/** Opens the app's page in the phone's settings; undefined where there is none. */
export const openSettings: (() => Promise<void>) | undefined = () => Linking.openSettings();
