import type { ReactiveVar, TypedDocumentNode } from '@apollo/client';
import { useEffect } from 'react';
import { client } from '~/client/client';
import { gql } from '~/client/gql';
import { STORE_QUERY, UNIT_QUERY } from '~/client/localState';
import { useCached } from '~/client/useCached';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { GET_ALL_STORES_QUERY } from '~/graphql/stores/getAllStores';
import { GET_UNITS_QUERY } from '~/graphql/stores/getUnits';
import { STORE_FRAGMENT, type Store } from '~/graphql/stores/storeFragment';
import { UNIT_FRAGMENT, type Unit } from '~/graphql/stores/unitFragment';
import { shareRequest } from './shareRequest';
import { checkStore } from './storeCheck';

export const READ_ECOMMERCE_STORE_BY_ID_QUERY: TypedDocumentNode<
  { readEcommerceStoreById?: Store },
  { storeId: string }
> = gql`
  query ReadEcommerceStoreById($storeId: String!) {
    readEcommerceStoreById(storeId: $storeId) @client {
      ...StoreFragment
    }
  }
  ${STORE_FRAGMENT}
`;

export const READ_UNIT_BY_ID_QUERY: TypedDocumentNode<{ readUnitById?: Unit }, { unitId: string }> = gql`
  query ReadUnitById($unitId: String!) {
    readUnitById(unitId: $unitId) @client {
      ...UnitFragment
    }
  }
  ${UNIT_FRAGMENT}
`;

// The chosen store is read from the cached list of all stores.
const fetchStores = shareRequest(async () => Boolean(await client.query({ query: GET_ALL_STORES_QUERY })));

/** The gateway has no query for a single unit. One that is missing in the list of all units is no longer chosen. */
const checkUnit = shareRequest(async (unitId) => {
  const { data } = await client.query({ query: GET_UNITS_QUERY });
  const units = data?.units ?? [];
  const isGone = units.length > 0 && !units.some(({ _id }) => _id === unitId);
  if (isGone && selectedUnitIdReactiveVar() === unitId) selectedUnitIdReactiveVar(null);
  return !isGone;
});

/** Earlier versions of the app saved the whole chosen record. This takes over its id and deletes the record. */
function adopt(variable: ReactiveVar<string | null>, earlier: string | undefined, forget: () => void) {
  if (!earlier) return;
  forget();
  if (!variable()) variable(earlier);
}

const adoptStore = () =>
  adopt(selectedStoreIdReactiveVar, client.readQuery({ query: STORE_QUERY })?.store?.id, () =>
    client.writeQuery({ query: STORE_QUERY, data: { store: null } }),
  );

const adoptUnit = () =>
  adopt(selectedUnitIdReactiveVar, client.readQuery({ query: UNIT_QUERY })?.unit?._id, () =>
    client.writeQuery({ query: UNIT_QUERY, data: { unit: null } }),
  );

type Selection<Item> = [item: Item | undefined, select: (id: string | null) => unknown];

/** Returns the chosen store, if it is loaded, and a function that chooses another one by its `id`. */
export function useSelectedStore(): Selection<Store> {
  const [storeId, select] = useReactiveState(selectedStoreIdReactiveVar);
  const cached = useCached(READ_ECOMMERCE_STORE_BY_ID_QUERY, { storeId: storeId ?? '' });
  const store = cached?.readEcommerceStoreById;
  const isMissing = !store;

  useEffect(adoptStore, []);
  useEffect(() => {
    if (storeId) void checkStore(storeId);
  }, [storeId]);
  useEffect(() => {
    if (storeId && isMissing) void fetchStores(storeId);
  }, [storeId, isMissing]);

  return [store, select];
}

/** Returns the chosen club unit, if it is loaded, and a function that chooses another one by its `_id`. */
export function useSelectedUnit(): Selection<Unit> {
  const [unitId, select] = useReactiveState(selectedUnitIdReactiveVar);
  const cached = useCached(READ_UNIT_BY_ID_QUERY, { unitId: unitId ?? '' });
  const unit = cached?.readUnitById;

  useEffect(adoptUnit, []);
  useEffect(() => {
    if (unitId) void checkUnit(unitId);
  }, [unitId]);

  return [unit, select];
}
