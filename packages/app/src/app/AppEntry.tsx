/*
 * Loads the gesture and runtime set-up before anything else, then registers the root component
 * under the manifest's name and passes that same name to the browser start.
 */
import '~/platform/GestureRoot';
import '~/platform/runtime';
import { AppRegistry, LogBox } from 'react-native';
import { startInBrowser } from '~/platform/startInBrowser';
import { App } from './App';
import { AppManifest } from './AppManifest';

LogBox.ignoreLogs([
  'Constants.',
  '[react-native-gesture-handler]',
  'Cache data may be lost when replacing the sales field of a Query object.',
  'Require cycle',
  /new NativeEventEmitter/,
]);

AppRegistry.registerComponent(AppManifest.name, () => App);
startInBrowser(AppManifest.name);
