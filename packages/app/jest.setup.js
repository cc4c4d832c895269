// Stand-ins for what tests don't have: native modules and measured layout.
window.navigator ??= { userAgent: 'jest', product: 'ReactNative' }; // Apollo Client reads it
console.groupCollapsed = () => {}; // the GraphQL client logs every operation

// Texts and formats must not depend on the language of the machine that runs the tests.
jest.mock('./src/i18n/deviceLanguage', () => ({ deviceLanguage: () => 'pt-BR' }));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => {},
  setOptions: () => {},
  hide: () => {},
}));
// A spread copies enumerable properties only, so the ES module mark is set by hand. Default
// imports rely on it.
jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }));

// a sheet is drawn in its place in the tree, not in a portal
const mockStay = ({ children }) => children;
jest.mock('react-native-teleport', () => ({
  Portal: mockStay,
  // Sheets are already drawn where they stand, so the host has nothing left to show.
  PortalHost: () => null,
  PortalProvider: mockStay,
}));

/**
 * Babel moves `jest.mock` calls to the top of the file and lets their factories use outer
 * variables only if the name starts with "mock". A `testID` among the props replaces the name
 * given here, because the props are spread last.
 */
const mockHost = (name) => {
  const { createElement } = require('react');
  const { View } = require('react-native');
  return (props) => createElement(View, { testID: name, ...props });
};
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: mockHost('map'),
  Marker: mockHost('marker'),
  Circle: mockHost('circle'),
}));

// Keeps passwords in memory, one per service: a second `setGenericPassword` for the same service
// replaces the first. Calls without a service share one slot.
jest.mock('react-native-keychain', () => {
  const slots = new Map();
  const key = (o) => o?.service ?? '';
  return {
    ...jest.requireActual('react-native-keychain'),
    // The tests' phone has no fingerprint or face recognition.
    getSupportedBiometryType: async () => null,
    setGenericPassword: async (username, password, o) => (
      slots.set(key(o), { username, password }),
      { service: key(o) }
    ),
    // An empty slot gives `false`, as in the real library, not null or undefined.
    getGenericPassword: async (o) => slots.get(key(o)) ?? false,
    hasGenericPassword: async (o) => slots.has(key(o)),
    resetGenericPassword: async (o) => slots.delete(key(o)),
    getAllGenericPasswordServices: async () => [...slots.keys()],
  };
});

// FlashList draws nothing before its native layout is measured
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  // With a list 900 high and rows of 100, about nine rows fit the visible area. A test that looks
  // for a later row may have to scroll.
  const box = { x: 0, y: 0, width: 400, height: 900 };
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: () => box,
    measureFirstChildLayout: () => box,
    measureItemLayout: () => ({ ...box, height: 100 }),
  };
});

// Every call of `createMMKV` gets a store of its own, whatever options it is given, so two
// instances with the same id don't share values here.
jest.mock('react-native-mmkv', () => ({
  createMMKV: () => {
    const m = new Map();
    return {
      set: (k, v) => void m.set(k, v),
      // The getters don't check types: after `set('a', 1)`, `getString('a')` gives the number 1.
      getString: (k) => m.get(k),
      getBoolean: (k) => m.get(k),
      getNumber: (k) => m.get(k),
      contains: (k) => m.has(k),
      remove: (k) => m.delete(k),
      getAllKeys: () => [...m.keys()],
      clearAll: () => m.clear(),
    };
  },
}));
// Called with `new`, the mock returns the object made here, so each instance has its own `track`
// and `identify` for a test to inspect.
jest.mock('mixpanel-react-native', () => ({
  Mixpanel: jest.fn(() => ({ init: async () => {}, track: jest.fn(), identify: jest.fn() })),
}));
jest.mock('expo-speech-recognition', () => ({
  ExpoSpeechRecognitionModule: { isRecognitionAvailable: () => true },
}));
// On a fresh phone nobody has decided about permissions yet. jest-expo's own mocks would return undefined.
const mockUndecided = async () => ({ status: 'undetermined', granted: false, canAskAgain: true });
// The module's constants and other functions stay real; only the permission calls are answered
// here.
jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  getForegroundPermissionsAsync: mockUndecided,
  requestForegroundPermissionsAsync: mockUndecided,
}));
/**
 * Callers get a subscription they can remove, but the listener is dropped and never called.
 */
const mockListen = () => ({ remove() {} });
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  IosAuthorizationStatus: { PROVISIONAL: 3 },
  setNotificationHandler() {},
  setNotificationChannelAsync: async () => null,
  requestPermissionsAsync: mockUndecided,
  getDevicePushTokenAsync: async () => ({ type: 'ios', data: '' }),
  addNotificationReceivedListener: mockListen,
  addNotificationResponseReceivedListener: mockListen,
  // No notification has opened the app.
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse() {},
  scheduleNotificationAsync: async () => '',
  dismissAllNotificationsAsync: async () => {},
}));
// tests run as the default sample retailer's build
jest.mock('./src/platform/buildValues', () => ({ buildValues: () => require('./accounts/pomarim.json') }));
