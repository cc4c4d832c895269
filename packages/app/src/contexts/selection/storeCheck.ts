import { client } from '~/client/client';
import { isNotFound } from '~/client/graphQLErrors';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { STORE_QUERY } from '~/graphql/stores/store';
import { shareQuestion } from './shareQuestion';

/** Those whose choice was given up in this run. */
export const closedStores = new Set<string>();

/** Asks the gateway for a store, and gives up the choice of one that it no longer serves. */
export async function askForStore(storeId: string) {
  const giveUp = () => {
    closedStores.add(storeId);
    // the customer may have chosen another store meanwhile
    if (selectedStoreIdReactiveVar() === storeId) selectedStoreIdReactiveVar(null);
  };
  try {
    const { data } = await client.query({ query: STORE_QUERY, variables: { storeId } });
    if (data?.store?.active === false) giveUp();
    return data?.store ?? undefined;
  } catch (error) {
    if (isNotFound(error)) giveUp();
    throw error;
  }
}

/** Every product card holds the chosen store, and each would ask for itself. */
export const checkStore = shareQuestion(async (storeId) => (await askForStore(storeId))?.active !== false);
