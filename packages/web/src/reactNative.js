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

/** The server doesn't know the window, so it renders for a phone. The browser's first rendering has to match that. */
const serverWindow = { width: 390, height: 844, scale: 1, fontScale: 1 };
let last = serverWindow;

/** Returns the same object until the window changes. A new object would make half of the page render again. */
function currentWindow() {
  const now = Dimensions.get('window');
  if (Object.keys(serverWindow).some((key) => now[key] !== last[key])) last = now;
  return last;
}

function subscribe(listener) {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}

export const useWindowDimensions = () => useSyncExternalStore(subscribe, currentWindow, () => serverWindow);
