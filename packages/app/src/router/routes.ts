import type { ComponentType } from 'react';
import { CustomNavbarImageTitle } from '~/components/frame/CustomNavbarImageTitle/CustomNavbarImageTitle';
import type { ClientColors } from '~/theme/colors';
import type { RouteName } from '~/navigation/routeNames';

/** The header of a route, and how its screen appears. */
export interface RouteStack {
  name: RouteName;
  /** A translation key. A tab with a blank title shows the title of its menu button. */
  title?: string;
  /** Replaces the title, on the theme's header colour. */
  headerTitle?: ComponentType;
  showHeader?: boolean;
  noHeaderLeft?: boolean;
  /** The route that explains this screen. A button on the right opens it. */
  headerRight?: RouteName;
  colorStyle?: Exclude<keyof ClientColors, 'composition'>;
  showAsModal?: boolean;
}

type RouteScreen = ComponentType & {
  /** Shows until the screen can. */
  Placeholder?: ComponentType;
};

export interface Route {
  /** The tabs and the main stack have no screen of their own. */
  screen?: RouteScreen;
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

/** Turns a table of names, screens and headers into routes. */
export const routesOf = <Name extends RouteName>(
  group: Record<Name, readonly [screen: RouteScreen | undefined, settings: RouteSettings]>,
) =>
  Object.fromEntries(
    Object.entries<(typeof group)[Name]>(group).map(([name, [screen, settings]]) => [
      name,
      { screen, stack: { name, ...settings } },
    ]),
  ) as Record<Name, Route>;
