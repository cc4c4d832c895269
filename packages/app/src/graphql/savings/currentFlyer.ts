/*
 * Reads the flyers of one unit through FLYER_FRAGMENT, adding the _id that the fragment leaves
 * out.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, queryHook } from '../graphql';
import { FLYER_FRAGMENT } from './flyerFragment';

export const CURRENT_FLYER_QUERY = graphql(
  `
    query CurrentFlyer($unit: String!) {
      currentFlyer(unit: $unit) {
        _id
        ...FlyerFragment
      }
    }
  `,
  [FLYER_FRAGMENT],
);

/**
 * One flyer: currentFlyer is an array despite its singular name.
 */
export type Flyer = NonNullable<ResultOf<typeof CURRENT_FLYER_QUERY>['currentFlyer']>[number];

export const useCurrentFlyerQuery = queryHook(CURRENT_FLYER_QUERY);
