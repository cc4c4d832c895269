/*
 * Loads one combo with its items for a given store. The hook and the runner share the document, so
 * both request the same fields.
 */
import { graphql, queryHook, queryRunner } from '../graphql';
import { COMBO_ITEM_FRAGMENT } from './comboItemFragment';

export const COMBO_QUERY = graphql(
  `
    query Combo($comboId: String!, $storeId: String!) {
      combo(comboId: $comboId, storeId: $storeId) {
        id
        name
        description
        aggregatePrice
        imageUrl
        comboItems {
          ...ComboItemFragment
        }
      }
    }
  `,
  [COMBO_ITEM_FRAGMENT],
);

export const useComboQuery = queryHook(COMBO_QUERY);
export const ssrComboQuery = queryRunner(COMBO_QUERY);
