import type { RouteName } from './routeNames';
import type { ParamsOf } from './routeParams';

/** Props for a Text or a Touchable. */
export type LinkProps = { href?: string; role?: 'link' };

/**
 * Link props for an element that opens a route: in the storefront, search engines can follow it and browsers can open
 * it in a new tab. The app has no addresses, so there the props are empty. The element still needs its own `onPress`.
 */
export const useLink = <Name extends RouteName>(_route: Name, _params?: ParamsOf<Name>): LinkProps => ({});
