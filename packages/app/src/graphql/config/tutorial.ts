/*
 * Fetches the tutorial's title, text and image through a query hook.
 */
import { graphql, queryHook } from '../graphql';

export const TUTORIAL_QUERY = graphql(`
  query Tutorial {
    tutorial {
      title
      text
      image
    }
  }
`);

export const useTutorialQuery = queryHook(TUTORIAL_QUERY);
