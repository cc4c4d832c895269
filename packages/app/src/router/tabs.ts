import type { MenuButton } from '~/graphql/config/appMenuButtons';
import { targetOf } from '~/navigation/linkTarget';
import { routerMap } from './routerMap';
import type { Route } from './routes';

export interface Tab {
  /** The name of the tab's route. */
  name: string;
  button: MenuButton;
  title: string;
  /** Unset if the button leads out of the tabs. */
  route?: Required<Route>;
}

/**
 * Turns the bottom bar's buttons into tabs. Repeated buttons are left out, and those that this version of the app can't
 * open.
 */
export function tabsOf(buttons: readonly MenuButton[]): Tab[] {
  const tabs = new Map<string, Tab>();
  for (const button of buttons) {
    const target = targetOf(button);
    const name = `tab_${button.link}`;
    if (!target || tabs.has(name)) continue;
    if ('address' in target || target.params) {
      tabs.set(name, { name, button, title: button.title });
      continue;
    }
    const { screen, stack } = routerMap[target.route];
    const title = stack.title?.trim() ? stack.title : button.title;
    if (screen) tabs.set(name, { name, button, title, route: { screen, stack } });
  }
  return [...tabs.values()];
}
