import type { CustomUrlType } from '~/graphql/enums';
import { isPage, outsideScheme, schemeOf } from '~/platform/outsideAddress';
import { isRouteName, type RouteName } from './routeNames';

/** The link of a menu button or a club banner, as the server sends it. */
export interface ServerLink {
  /** "EXTERNAL" for an address outside the app. */
  type: string | null;
  link?: string | null;
  /** A partner whose address the gateway knows. */
  fetchCustomUrl?: CustomUrlType | null;
}

type RouteTarget = { route: RouteName; params?: object };
type LinkTarget = RouteTarget | { address: string };

/** What a link opens. Null if this version of the app doesn't know the target, or if opening it isn't safe. */
export function targetOf({ type, link, fetchCustomUrl }: ServerLink): LinkTarget | null {
  if (type !== 'EXTERNAL') return link ? routeAt(link) : null;
  // a partner's link may come without an address, because the gateway knows it
  if (!link && !fetchCustomUrl) return null;
  const scheme = outsideScheme(link);
  if (schemeOf(link) && !scheme) return null;
  // chats and phone numbers open in another app, web pages inside this one
  if (link && scheme && !isPage(link)) return { address: link };
  return { route: 'external_site', params: { uri: link, customUrl: fetchCustomUrl } };
}

/** "club_offers?type=personalized" is the route "club_offers" with a parameter. */
function routeAt(link: string): RouteTarget | null {
  const [name, query] = link.split('?');
  if (!isRouteName(name)) return null;
  const params = query ? Object.fromEntries(new URLSearchParams(query)) : undefined;
  // the form for a new account needs the login name that the login asks for
  if (name === 'register' && !params?.username) return { route: 'auth', params: { redirecting: 'true' } };
  return params ? { route: name, params } : { route: name };
}

const withHeaderOrTabs: Partial<Record<RouteName, RouteTarget>> = {
  home: { route: 'tab_menu', params: { screen: 'tab_home' } },
  club_home: { route: 'tab_menu', params: { screen: 'tab_club_home' } },
  more: { route: 'config' },
};

/** The homes and "more" have no header, so outside of the tabs nothing would lead back. */
export const withWayBack = (target: RouteTarget) => withHeaderOrTabs[target.route] ?? target;
