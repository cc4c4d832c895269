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
