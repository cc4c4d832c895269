import type { RouteName } from './routeNames';

/** For a Text or a Touchable. */
export type LinkProps = { href?: string; role?: 'link' };

/**
 * Gives what opens a route the route's address, so that search engines follow it and browsers open it in a new tab. The
 * app has no addresses: only the storefront's twin answers one. The press itself stays with its own handler.
 */
export const useLink = (_route: RouteName, _params?: object): LinkProps => ({});
