import { AppRegistry } from 'react-native';
import './lateCode.web';

export function startInBrowser(name: string) {
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
