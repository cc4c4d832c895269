/*
 * Loads the app's menu buttons, with store, unit, ecommerce and club as optional arguments, and
 * derives the type of one button.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const GET_MENU_BUTTONS_QUERY = graphql(`
  query AppMenuButtons($storeId: String, $unitId: String, $ecommerce: Boolean, $club: Boolean) {
    appMenuButtons(storeId: $storeId, unitId: $unitId, ecommerce: $ecommerce, club: $club) {
      club
      ecommerce
      flagText
      icon
      iconType
      link
      id
      title
      type
      fetchCustomUrl
    }
  }
`);

/**
 * Null is removed from the list first because a nullable list cannot be indexed for its element
 * type.
 */
export type MenuButton = NonNullable<ResultOf<typeof GET_MENU_BUTTONS_QUERY>['appMenuButtons']>[number];

export const useAppMenuButtonsQuery = queryHook(GET_MENU_BUTTONS_QUERY);
export const useAppMenuButtonsLazyQuery = lazyQueryHook(GET_MENU_BUTTONS_QUERY);
