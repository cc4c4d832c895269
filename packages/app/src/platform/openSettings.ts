import { Linking } from 'react-native';

/** Opens the app's page in the phone's settings. Browsers have no such page: there it is undefined. */
export const openSettings: (() => Promise<void>) | undefined = () => Linking.openSettings();
