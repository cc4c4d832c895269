import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { accountIds, readAccount } from './scripts/accounts';

// A retailer is one file of build values and one folder of pictures; BUILD_ACCOUNT chooses it.
const folder = `${__dirname}/accounts`;

const chosen = process.env.BUILD_ACCOUNT;
const account = chosen ?? 'pomarim';
const tags = readAccount(folder, account);

/** Each phone system has its own channel of over-the-air updates; without a key there are none. */
const deploymentKey = (
  tags[`CODE_PUSH_DEPLOYMENT_KEY_${process.env.BUILD_PLATFORM?.toUpperCase()}`] ?? ''
).trim();

/** Without a chosen retailer the browser build serves every sample retailer, each at its own address. */
const samples = () =>
  Object.fromEntries(
    accountIds(folder)
      .filter((id) => id !== account)
      .map((id) => [id, readAccount(folder, id)]),
  );

const ownFile = (name: string) => {
  const own = `./accounts/${account}/${name}`;
  return existsSync(`${__dirname}/${own}`) ? own : undefined;
};

const nearStores = 'Para encontrar lojas perto de você';

/** Each library that could use it writes the reason into the iPhone's settings: the last one stands. */
const microphone = { microphonePermission: 'Para buscar produtos por voz' };

/** The app asks for the first one alone; the App Store can want a reason for whatever a library is able to ask for. */
const location = {
  locationWhenInUsePermission: nearStores,
  locationAlwaysAndWhenInUsePermission: nearStores,
  locationAlwaysPermission: nearStores,
  motionUsagePermission: nearStores,
};

/** What the template and libraries ask Android for, and the app never uses. */
const unused = [
  'SYSTEM_ALERT_WINDOW',
  'READ_EXTERNAL_STORAGE',
  'WRITE_EXTERNAL_STORAGE',
  'DOWNLOAD_WITHOUT_NOTIFICATION',
];

const config: ExpoConfig = {
  name: tags.APP_NAME,
  slug: 'customer-app',
  version: tags.APP_VERSION_CODE_ANDROID,
  scheme: account,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: ownFile('icon.png'),
  ios: {
    version: tags.APP_VERSION_CODE_IOS,
    bundleIdentifier: tags.APP_BUNDLE_ID_IOS,
    buildNumber: tags.APP_BUILD_CODE_IOS,
    infoPlist: {
      NSFaceIDUsageDescription: 'Para entrar com biometria',
      // without these a Portuguese iPhone tells the app that its language is English
      CFBundleDevelopmentRegion: 'pt-BR',
      CFBundleLocalizations: ['pt-BR', 'en'],
    },
  },
  android: {
    package: tags.APP_BUNDLE_ID_ANDROID,
    versionCode: Number(tags.APP_BUILD_CODE_ANDROID),
    googleServicesFile: ownFile('google-services.json'), // push messages need it
    blockedPermissions: unused.map((name) => `android.permission.${name}`),
    allowBackup: false, // it would hold the customer's data
  },
  web: {
    bundler: 'metro',
    output: 'single',
    name: tags.APP_NAME,
    lang: 'pt-BR',
    favicon: ownFile('icon.png'),
  },
  updates: {
    enabled: deploymentKey.length > 1,
    url: tags.UPDATE_URL,
    checkAutomatically: 'NEVER',
    requestHeaders: { 'expo-channel-name': deploymentKey },
  },
  runtimeVersion: { policy: 'appVersion' },
  plugins: [
    './plugins/withAppName.js',
    './plugins/withoutBackup.js',
    [
      'expo-splash-screen',
      {
        backgroundColor: tags.SPLASH_COLOR,
        image: ownFile('splash.png'),
        imageWidth: 200,
        android: { imageWidth: 168 }, // it shows no more than a circle of 192
      },
    ],
    [
      'expo-notifications',
      { icon: ownFile('notify.png'), color: tags.PRIMARY_COLOR, defaultChannel: 'default' },
    ],
    'expo-font',
    ['expo-location', location],
    ['expo-camera', { cameraPermission: 'Para ler códigos de barras', ...microphone }],
    [
      'expo-speech-recognition',
      { speechRecognitionPermission: 'Para buscar produtos por voz', ...microphone },
    ],
    [
      'react-native-maps',
      {
        iosGoogleMapsApiKey: tags.GOOGLE_CLOUD_API_KEY,
        // with a key that is none the map stays empty; without any, Android closes the app
        androidGoogleMapsApiKey: tags.GOOGLE_CLOUD_API_KEY ?? 'none',
      },
    ],
  ],
  extra: { tags, accounts: chosen ? undefined : samples() },
};
export default config;
