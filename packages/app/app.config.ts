import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { accountIds, readAccount } from './scripts/accounts';

// BUILD_ACCOUNT names the retailer to build for: one file of values and one folder of pictures in accounts/.
const folder = `${__dirname}/accounts`;

const chosen = process.env.BUILD_ACCOUNT;
const account = chosen ?? 'pomarim';
const tags = readAccount(folder, account);

/** Android and iOS get their over-the-air updates from separate channels. A build without a key gets none. */
const deploymentKey = (
  tags[`CODE_PUSH_DEPLOYMENT_KEY_${process.env.BUILD_PLATFORM?.toUpperCase()}`] ?? ''
).trim();

/** Without BUILD_ACCOUNT, one browser build serves all sample retailers, each at its own address. */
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

const icon = ownFile('icon.png');

const nearStores = 'Para encontrar lojas perto de você';

/** Two plugins write this reason into the iPhone's settings, and the last one wins: both must write the same. */
const microphone = { microphonePermission: 'Para buscar produtos por voz' };

/**
 * The app only asks for the position while it is open. The App Store can demand a text for the others, too, because the
 * location library is able to ask for them.
 */
const location = {
  locationWhenInUsePermission: nearStores,
  locationAlwaysAndWhenInUsePermission: nearStores,
  locationAlwaysPermission: nearStores,
  motionUsagePermission: nearStores,
};

/** Permissions that the template and the libraries request, and that the app never uses. */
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
  icon,
  ios: {
    version: tags.APP_VERSION_CODE_IOS,
    bundleIdentifier: tags.APP_BUNDLE_ID_IOS,
    buildNumber: tags.APP_BUILD_CODE_IOS,
    appleTeamId: tags.APPLE_TEAM_ID,
    // HTTPS is its only encryption; otherwise the App Store asks about it at each upload
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      NSFaceIDUsageDescription: 'Para entrar com biometria',
      // without these two, iOS reports English as the app's language on a Portuguese iPhone
      CFBundleDevelopmentRegion: 'pt-BR',
      CFBundleLocalizations: ['pt-BR', 'en'],
    },
  },
  android: {
    package: tags.APP_BUNDLE_ID_ANDROID,
    versionCode: Number(tags.APP_BUILD_CODE_ANDROID),
    adaptiveIcon: icon ? { foregroundImage: icon, backgroundColor: tags.SPLASH_COLOR } : undefined,
    googleServicesFile: ownFile('google-services.json'), // for push messages
    blockedPermissions: unused.map((name) => `android.permission.${name}`),
    allowBackup: false, // a backup would hold the customer's data
  },
  web: {
    bundler: 'metro',
    output: 'single',
    name: tags.APP_NAME,
    lang: 'pt-BR',
    favicon: icon,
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
    './plugins/withAdaptiveIcon.js',
    [
      'expo-splash-screen',
      {
        backgroundColor: tags.SPLASH_COLOR,
        image: ownFile('splash.png'),
        imageWidth: 200,
        android: { imageWidth: 168 }, // Android cuts the picture to a circle 192 wide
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
        // an invalid key leaves the map empty; without any key Android closes the app
        androidGoogleMapsApiKey: tags.GOOGLE_CLOUD_API_KEY || 'none',
      },
    ],
  ],
  extra: { tags, accounts: chosen ? undefined : samples() },
};
export default config;
