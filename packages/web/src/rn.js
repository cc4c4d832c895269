import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native-web';

// React Native's web build, plus names that some libraries import but a browser never uses
export * from 'react-native-web';
const none = () => null;
export const DrawerLayoutAndroid = none,
  ToastAndroid = none,
  TurboModuleRegistry = { get: none, getEnforcing: none },
  requireNativeComponent = () => none,
  PushNotificationIOS = none,
  ActionSheetIOS = {},
  codegenNativeComponent = () => none,
  PermissionsAndroid = { PERMISSIONS: {}, RESULTS: {} },
  InputAccessoryView = none,
  TouchableNativeFeedback2 = none;

export { Animated } from './animated';

/** A server knows no window: it draws for a phone's, and so does the browser's first drawing. */
const served = { width: 390, height: 844, scale: 1, fontScale: 1 };
let last = served;

/** The same record while nothing differs: another would draw half the page anew. */
function currentWindow() {
  const now = Dimensions.get('window');
  if (Object.keys(served).some((key) => now[key] !== last[key])) last = now;
  return last;
}

function subscribe(tell) {
  const subscription = Dimensions.addEventListener('change', tell);
  return () => subscription.remove();
}

export const useWindowDimensions = () => useSyncExternalStore(subscribe, currentWindow, () => served);
