/*
 * Picks the store query or the unit query by `isClub`, sorts its result by distance from the
 * customer and returns what the sheet needs to draw it. Both hooks run on every render, as React
 * requires, but `skip` lets at most one of them load, and neither while the sheet is closed.
 */
import { useMemo } from 'react';
import { useApp } from '~/contexts/app/AppProvider';
import { hasShop } from '~/contexts/app/appType';
import { useGetAllStoresQuery } from '~/graphql/stores/getAllStores';
import { useGetUnitsQuery } from '~/graphql/stores/getUnits';
import type { Store } from '~/graphql/stores/storeFragment';
import type { Unit } from '~/graphql/stores/unitFragment';
import { useLocation } from '~/hooks/useLocation';
import { nearestFirst } from '../StoreItem/places';

export type StoreBottomSheetProps = { isOpen: boolean; onClose: () => void } & (
  | { isClub?: false; onChange: (store: Store) => void }
  | { isClub: true; onChange: (unit: Unit) => void }
);

/** Loads the stores or units of the sheet once it opens. */
export function useStoreBottomSheet({ isOpen, onClose, onChange, isClub = false }: StoreBottomSheetProps) {
  const { configuration } = useApp();
  const position = useLocation();
  const storesQuery = useGetAllStoresQuery({
    variables: { pickup: true },
    skip: !isOpen || isClub || !hasShop(configuration),
  });
  const unitsQuery = useGetUnitsQuery({ skip: !isOpen || !isClub });
  const { loading, error, refetch } = isClub ? unitsQuery : storesQuery;

  const stores = storesQuery.data?.stores;
  const units = unitsQuery.data?.units;
  const storeList = useMemo(() => {
    // Units without `mobile` are left out. Until data arrives the list is empty, not undefined.
    const listed: readonly (Store | Unit)[] = (isClub ? units?.filter(({ mobile }) => mobile) : stores) ?? [];
    return nearestFirst(listed, position);
  }, [isClub, stores, units, position]);

  return {
    storeList,
    isLoading: loading && !storeList.length,
    hasFailed: Boolean(error),
    // The sheet shows a failure through the query's `error`, so the rejection is only logged here.
    tryAgain: () =>
      void refetch().catch((failure: unknown) => console.warn('error on loading stores:', failure)),
    showDistance: position !== null,
    onChange(item: Store | Unit) {
      // the list contains what `onChange` takes: units with `isClub`, stores without
      (onChange as (chosen: Store | Unit) => void)(item);
      // Runs after the callback, so the parent knows the choice before it closes the sheet.
      onClose();
    },
  };
}
