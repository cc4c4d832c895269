import type { RouteName } from './routeNames';

/** Props for a Text or a Touchable. */
export type LinkProps = { href?: string; role?: 'link' };

/**
 * Link props for an element that opens a route: in the storefront, search engines can follow it and browsers can open
 * it in a new tab. The app has no addresses, so there the props are empty. The element still needs its own `onPress`.
 */
export const useLink = (_route: RouteName, _params?: object): LinkProps => ({});
