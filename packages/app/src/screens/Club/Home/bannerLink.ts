import { loginPath } from '~/components/account/LoginGuards/loginPath';
import type { ClubBanner } from '~/graphql/clubOffers/clubBanner';
import type { ServerLink } from '~/navigation/linkTarget';

/** The server still names some pages as an earlier app did. */
const presentLinks = new Map([
  ['FlyersScreen', 'flyer_screen'],
  ['club_offers_activated', 'offers_activated?type=activatable'],
  ['ConfigUserData', 'my_profile'],
]);

/** What a banner leads to. Only a member has data of their own: a guest comes to the login first. */
export function bannerLink(banner: Omit<ClubBanner, '_id' | 'image_url'>, isLoggedIn: boolean): ServerLink {
  const { type, link, fetch_custom_url: fetchCustomUrl } = banner;
  const isOwnData = link === 'ConfigUserData';
  if (isOwnData && !isLoggedIn) return { type: 'INTERNAL', link: loginPath.slice(1) };
  if (type !== 'INTERNAL' && !isOwnData) return { type: 'EXTERNAL', link, fetchCustomUrl };
  return { type: 'INTERNAL', link: presentLinks.get(link ?? '') ?? link };
}
