/*
 * Defines the query for one unit's social network addresses, and the typed hook that runs it.
 */
import { graphql, queryHook } from '~/graphql/graphql';

export const SOCIAL_MEDIA_QUERY = graphql(`
  query SocialMedia($unit: String) {
    socialMedia(unit: $unit) {
      facebook
      instagram
      whatsapp
      youtube
      linkedin
      twitter
      tiktok
    }
  }
`);

export const useSocialMediaQuery = queryHook(SOCIAL_MEDIA_QUERY);
