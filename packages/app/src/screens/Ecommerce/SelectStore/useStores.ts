/*
 * Queries the stores for the route's parameters, feeds them to the place picker and carries out
 * the choice. A tapped store and one chosen automatically both go through choose.
 */
import { useState } from 'react';
import { cacheHelper } from '~/client/cacheHelper';
import { errorMessage } from '~/client/errorMessage';
import { useHomeOfChoice } from '~/components/store/PlacePicker/useHomeOfChoice';
import { usePlacePicker } from '~/components/store/PlacePicker/usePlacePicker';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { readSession } from '~/contexts/session/readSession';
import { useSelectedStore } from '~/contexts/selection/selection';
import { GET_ALL_STORES_QUERY, useGetAllStoresQuery } from '~/graphql/stores/getAllStores';
import type { Store } from '~/graphql/stores/storeFragment';
import { storesVariables, type StoresParams } from './storesVariables';

/**
 * One shared array, so that the picker gets the same reference on each render while there is no
 * data.
 */
const none: Store[] = [];

/** Loads the stores for the route's parameters, and lets the customer choose one. */
export function useStores(params: StoresParams) {
  const { openingId, choose } = useStoreChoice();
  const variables = storesVariables(params);
  const query = useGetAllStoresQuery({
    variables,
    // With exactly one store there is nothing to decide, so it is chosen at once. No store or
    // several leave the screen open.
    onCompleted({ stores }) {
      if (stores?.length === 1) void choose(stores[0]);
    },
  });
  const picker = usePlacePicker({
    texts: 'select_store',
    query,
    stores: query.data?.stores ?? none,
    startPosition: variables.coordinates,
  });
  return { picker, openingId, onChoose: choose };
}

function useStoreChoice() {
  const { showSnackbar, hideSnackbar } = useSnackBar();
  const [selected, select] = useSelectedStore();
  const openHome = useHomeOfChoice('tab_home', selected?.id);
  const [openingId, setOpeningId] = useState<string>();

  async function choose({ id }: Store) {
    hideSnackbar();
    // This store is already selected, so there is nothing to select or load and home is opened
    // directly.
    if (id === selected?.id) return openHome();
    select(id);
    // Read at this moment, after select(id), and not from a value captured when the component
    // rendered.
    if (readSession().favoriteStore) return;

    // the chosen store is read from the list of all stores, which couldn't be loaded when the app started
    setOpeningId(id);
    // The catch turns a failure into a message, so openingId is cleared either way. The new
    // selection is kept even if the list couldn't be loaded.
    await cacheHelper
      .ssrQuery(GET_ALL_STORES_QUERY)
      .catch((error: unknown) => showSnackbar(errorMessage(error), 'danger'));
    setOpeningId(undefined);
  }

  return { openingId, choose };
}
