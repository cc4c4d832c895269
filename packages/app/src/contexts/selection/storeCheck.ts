import { client } from '~/client/client';
import { isNotFound } from '~/client/graphQLErrors';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { STORE_QUERY } from '~/graphql/stores/store';
import { shareRequest } from './shareRequest';

/** The stores that turned out to be closed since the app has started. */
export const closedStores = new Set<string>();

/** Loads a store. If it is closed or unknown to the gateway, it is no longer the chosen one. */
export async function loadStore(storeId: string) {
  const dropChoice = () => {
    closedStores.add(storeId);
    // the customer may have chosen another store meanwhile
    if (selectedStoreIdReactiveVar() === storeId) selectedStoreIdReactiveVar(null);
  };
  try {
    const { data } = await client.query({ query: STORE_QUERY, variables: { storeId } });
    if (data?.store?.active === false) dropChoice();
    return data?.store ?? undefined;
  } catch (error) {
    if (isNotFound(error)) dropChoice();
    throw error;
  }
}

/** Every product card uses the chosen store, but it is checked only once. */
export const checkStore = shareRequest(async (storeId) => (await loadStore(storeId))?.active !== false);
