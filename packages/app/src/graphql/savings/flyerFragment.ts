/*
 * Holds the flyer fields that CurrentFlyer spreads, pages included.
 */
import { graphql } from '../graphql';

export const FLYER_FRAGMENT = graphql(`
  fragment FlyerFragment on CurrentFlyer {
    description
    flyerPage {
      image
      thumbnail
    }
    title
  }
`);
