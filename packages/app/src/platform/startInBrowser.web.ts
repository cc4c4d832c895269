import { AppRegistry } from 'react-native';
import './lateCode.web';

export function startInBrowser(name: string) {
  const root = document.getElementById('root');
  // The closed side menu waits beside the page: without this, a focus that moves there shifts the whole app.
  if (root) root.style.overflow = 'clip';
  AppRegistry.runApplication(name, { rootTag: root });
}
