import { loginPath } from '~/components/account/LoginGuards/loginPath';
import type { ClubBanner } from '~/graphql/clubOffers/clubBanner';
import type { ServerLink } from '~/navigation/linkTarget';

/** The server still uses the names that some screens had in older apps. */
const currentLinks = new Map([
  ['FlyersScreen', 'flyer_screen'],
  ['club_offers_activated', 'offers_activated?type=activatable'],
  ['ConfigUserData', 'my_profile'],
]);

/** The target of a banner. A banner for the profile leads guests to the login. */
export function bannerLink(banner: Omit<ClubBanner, '_id' | 'image_url'>, isLoggedIn: boolean): ServerLink {
  const { type, link, fetch_custom_url: fetchCustomUrl } = banner;
  const isOwnData = link === 'ConfigUserData';
  if (isOwnData && !isLoggedIn) return { type: 'INTERNAL', link: loginPath.slice(1) };
  if (type !== 'INTERNAL' && !isOwnData) return { type: 'EXTERNAL', link, fetchCustomUrl };
  return { type: 'INTERNAL', link: currentLinks.get(link ?? '') ?? link };
}
