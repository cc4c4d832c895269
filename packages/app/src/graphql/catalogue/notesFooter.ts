/*
 * Fetches a store's footer notes on their own, with both hooks sharing one document.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const NOTES_FOOTER_QUERY = graphql(`
  query NotesFooter($storeId: String!) {
    store(id: $storeId) {
      id
      notesFooter
    }
  }
`);

export const useNotesFooterQuery = queryHook(NOTES_FOOTER_QUERY);
export const useNotesFooterLazyQuery = lazyQueryHook(NOTES_FOOTER_QUERY);
