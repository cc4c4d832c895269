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

type LinkTarget = { route: RouteName; params?: object } | { address: string };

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
function routeAt(link: string): LinkTarget | null {
  const [name, query] = link.split('?');
  if (!isRouteName(name)) return null;
  return query ? { route: name, params: Object.fromEntries(new URLSearchParams(query)) } : { route: name };
}
