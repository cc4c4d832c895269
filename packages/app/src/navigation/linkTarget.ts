import type { CustomUrlType } from '~/graphql/enums';
import { isPage, outsideScheme, schemeOf } from '~/platform/outsideAddress';
import { isRouteName, type RouteName } from './routeNames';

/** What the server puts behind a menu's button or a banner of the club. */
export interface ServerLink {
  /** "EXTERNAL" for an address outside the app. */
  type: string;
  link?: string | null;
  /** A partner whose site the gateway knows. */
  fetchCustomUrl?: CustomUrlType | null;
}

type LinkTarget = { route: RouteName; params?: object } | { address: string };

/** What such a link opens; null for one that this version of the app doesn't know, or won't open. */
export function targetOf({ type, link, fetchCustomUrl }: ServerLink): LinkTarget | null {
  if (type !== 'EXTERNAL') return link ? routeAt(link) : null;
  // the gateway knows where a partner's site begins
  if (!link && !fetchCustomUrl) return null;
  const scheme = outsideScheme(link);
  if (schemeOf(link) && !scheme) return null;
  // a chat or a phone number is for another app, a page for the one inside this
  if (link && scheme && !isPage(link)) return { address: link };
  return { route: 'external_site', params: { uri: link, customUrl: fetchCustomUrl } };
}

/** "club_offers?type=personalized" is a route with a parameter. */
function routeAt(link: string): LinkTarget | null {
  const [name, query] = link.split('?');
  if (!isRouteName(name)) return null;
  return query ? { route: name, params: Object.fromEntries(new URLSearchParams(query)) } : { route: name };
}
