import { makeVar } from '@apollo/client';
import { cacheHelper } from '~/client/cacheHelper';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { GET_ALL_STORES_QUERY } from '~/graphql/stores/getAllStores';
import { closedStores } from './storeCheck';

/** Whether the app is choosing a store itself just now. */
export const isChoosingStore = makeVar(false);

/** Chooses the first open store, for retailers that don't let their customers choose. Returns whether there is one. */
export async function chooseFirstStore() {
  isChoosingStore(true);
  try {
    const { data } = await cacheHelper.ssrQuery(GET_ALL_STORES_QUERY);
    const id = data?.stores?.find((store) => !closedStores.has(store.id))?.id;
    if (id) selectedStoreIdReactiveVar(id);
    return Boolean(id);
  } finally {
    isChoosingStore(false);
  }
}
