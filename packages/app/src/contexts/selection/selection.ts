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
import { shareQuestion } from './shareQuestion';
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

// The full lists are where the chosen records are read from.
const fetchStores = shareQuestion(async () => Boolean(await client.query({ query: GET_ALL_STORES_QUERY })));

/** A unit has no question of its own: one that is missing among the others is gone, and so is its choice. */
const checkUnit = shareQuestion(async (unitId) => {
  const { data } = await client.query({ query: GET_UNITS_QUERY });
  const units = data?.units ?? [];
  const isGone = units.length > 0 && !units.some(({ _id }) => _id === unitId);
  if (isGone && selectedUnitIdReactiveVar() === unitId) selectedUnitIdReactiveVar(null);
  return !isGone;
});

/** An earlier version of the app kept the whole record of what was chosen; its id becomes the choice, once. */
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

/** The chosen shop, while it is known, and the way to choose another by its `id`. */
export function useSelectedStore(): Selection<Store> {
  const [storeId, select] = useReactiveState(selectedStoreIdReactiveVar);
  const held = useCached(READ_ECOMMERCE_STORE_BY_ID_QUERY, { storeId: storeId ?? '' });
  const store = held?.readEcommerceStoreById;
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

/** The chosen club unit, while it is known, and the way to choose another by its `_id`. */
export function useSelectedUnit(): Selection<Unit> {
  const [unitId, select] = useReactiveState(selectedUnitIdReactiveVar);
  const held = useCached(READ_UNIT_BY_ID_QUERY, { unitId: unitId ?? '' });
  const unit = held?.readUnitById;

  useEffect(adoptUnit, []);
  useEffect(() => {
    if (unitId) void checkUnit(unitId);
  }, [unitId]);

  return [unit, select];
}
