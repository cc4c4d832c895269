import { AppRegistry } from 'react-native';
import './lateCode.web';

export function startInBrowser(name: string) {
  const root = document.getElementById('root');
  // The closed side menu lies outside the window. Without this, the browser would scroll the whole app sideways when
  // the menu gets the focus.
  if (root) root.style.overflow = 'clip';
  AppRegistry.runApplication(name, { rootTag: root });
}
