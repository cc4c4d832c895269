/*
 * Reads the points total and when it was updated.
 */
import { graphql, queryHook } from '../graphql';

export const POINTS_QUERY = graphql(`
  query Points {
    points {
      total
      updated_at
    }
  }
`);

export const usePointsQuery = queryHook(POINTS_QUERY);
