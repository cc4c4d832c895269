/*
 * Loads the club banners of one unit and derives ClubBanner, the type of a single entry, from the
 * selection.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, queryHook } from '../graphql';

export const CLUB_BANNER_QUERY = graphql(`
  query ClubBanner($unit: String!) {
    banners(unit: $unit) {
      _id
      image_url
      type
      link
      fetch_custom_url
    }
  }
`);

export const useClubBannerQuery = queryHook(CLUB_BANNER_QUERY);

export type ClubBanner = NonNullable<ResultOf<typeof CLUB_BANNER_QUERY>['banners']>[number];
