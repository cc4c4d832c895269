/*
 * Reads the stores for the map, with address, contacts, icon and opening hours. AppStore is a
 * different schema type from Store and has its own fragment, so a field added to one doesn't
 * appear in the other. Hours are kept per weekday, with holidays as a separate entry.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, queryHook } from '../graphql';

/** A store as the map shows it: it can belong to the shop, the club or both, and has opening hours. */
export const APP_STORE_FRAGMENT = graphql(`
  fragment AppStoreFragment on AppStore {
    name
    coordinates {
      lat
      lng
    }
    retailerFlagId
    storeType
    address {
      postalCode
      street
      neighborhood
      number
      complement
      city {
        name
        state {
          id
          name
          federativeUnit
        }
      }
    }
    ecommerceId
    icon {
      backgroundColor
      image
    }
    clubId
    phone
    whatsapp
    relationshipEmail
    officeHours {
      friday {
        finish
        start
      }
      holidays {
        finish
        start
      }
      monday {
        start
        finish
      }
      saturday {
        finish
        start
      }
      sunday {
        start
        finish
      }
      thursday {
        finish
        start
      }
      tuesday {
        finish
        start
      }
      wednesday {
        start
        finish
      }
    }
  }
`);

/**
 * Has no id, because the query selects that outside the fragment.
 */
export type AppStore = ResultOf<typeof APP_STORE_FRAGMENT>;

/**
 * Takes no variables, so the request can't narrow the stores by place or type.
 */
export const STORES_LIST_QUERY = graphql(
  `
    query StoresList {
      appStores {
        id
        ...AppStoreFragment
      }
    }
  `,
  [APP_STORE_FRAGMENT],
);

export const useStoresListQuery = queryHook(STORES_LIST_QUERY);
