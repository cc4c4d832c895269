import { AppRegistry } from 'react-native';

export function startInBrowser(name: string) {
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
