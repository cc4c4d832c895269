/*
 * Keeps the search text beside the store's departments and filters them on the device, so typing
 * sends no request. Until the store has loaded, the list is an empty array.
 */
import { useState } from 'react';
import { useStoreBlock } from '~/contexts/selection/useStoreBlock';
import { useDepartmentsWithSubdepartmentsQuery } from '~/graphql/catalogue/departmentsWithSubdepartments';
import { matches } from '~/utils/text';

/** The chosen store's departments whose names match what the customer searches for. */
export function useDepartments() {
  const { store, isLoading, tryAgain } = useStoreBlock(useDepartmentsWithSubdepartmentsQuery, 'network-only');
  const [searchValue, handleChangeSearchValue] = useState('');
  return {
    searchValue,
    handleChangeSearchValue,
    departments: (store?.departments ?? []).filter(matches(searchValue)),
    loading: isLoading,
    tryAgain,
  };
}
