import type { ComponentType } from 'react';
import { CustomNavbarImageTitle } from '~/components/frame/CustomNavbarImageTitle/CustomNavbarImageTitle';
import type { ClientColors } from '~/theme/colors';
import type { RouteName } from '~/navigation/routeNames';

/** What a route's header shows, and how the route comes up. */
export interface RouteStack {
  name: RouteName;
  /** A key. Where it is blank, a tab bears the title of its menu button. */
  title?: string;
  /** Stands in place of the title, on the ground of the theme's headers. */
  headerTitle?: ComponentType;
  showHeader?: boolean;
  noHeaderLeft?: boolean;
  /** The route that explains this one; a button at the right opens it. */
  headerRight?: RouteName;
  colorStyle?: Exclude<keyof ClientColors, 'composition'>;
  showAsModal?: boolean;
}

export interface Route {
  /** The tabs and the main stack are routes without a screen of their own. */
  screen?: ComponentType;
  stack: RouteStack;
}

type RouteSettings = Omit<RouteStack, 'name'>;

/** A header in the retailer's colour. */
export const primary = { showHeader: true, colorStyle: 'primary' } as const satisfies RouteSettings;

/** A header with the retailer's logo in place of a title. */
export const logo = {
  showHeader: true,
  headerTitle: CustomNavbarImageTitle,
} as const satisfies RouteSettings;

/** A group of routes: each is a name with its screen and its header. */
export const routesOf = <Name extends RouteName>(
  group: Record<Name, readonly [screen: ComponentType | undefined, settings: RouteSettings]>,
) =>
  Object.fromEntries(
    Object.entries<(typeof group)[Name]>(group).map(([name, [screen, settings]]) => [
      name,
      { screen, stack: { name, ...settings } },
    ]),
  ) as Record<Name, Route>;
