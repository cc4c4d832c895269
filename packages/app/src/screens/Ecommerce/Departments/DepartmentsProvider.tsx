/*
 * Loads the chosen store's departments, filters them by the typed text and shares both through a
 * context, together with handlers for opening a department and going back.
 */
import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';
import { useStoreBlock } from '~/contexts/selection/useStoreBlock';
import {
  useDepartmentsWithSubdepartmentsQuery,
  type StoreDepartment,
} from '~/graphql/catalogue/departmentsWithSubdepartments';
import { useRouter } from '~/navigation/useRouter';
import { matches } from '~/utils/text';

function useDepartmentsValue() {
  const { store, isLoading, tryAgain } = useStoreBlock(useDepartmentsWithSubdepartmentsQuery, 'network-only');
  const [searchValue, handleChangeSearchValue] = useState('');
  const { push, back } = useRouter();

  // Keeps the context's value the same object until a dependency changes, so consumers aren't
  // drawn again for nothing. The state setter is left out of the dependencies because React never
  // changes it.
  return useMemo(
    () => ({
      searchValue,
      handleChangeSearchValue,
      departments: (store?.departments ?? []).filter(matches(searchValue)),
      loading: isLoading,
      tryAgain,
      handleSelectDepartment: ({ id }: StoreDepartment) => push(`/search?departmentId=${id}`),
      handleGoBack: back,
    }),
    [searchValue, store, isLoading, tryAgain, push, back],
  );
}

/**
 * Outside the provider useDepartments gets this empty object, in which departments is undefined
 * and not an empty array.
 */
const DepartmentsContext = createContext({} as ReturnType<typeof useDepartmentsValue>);

export const DepartmentsProvider = ({ children }: PropsWithChildren) => (
  <DepartmentsContext value={useDepartmentsValue()}>{children}</DepartmentsContext>
);

export const useDepartments = () => useContext(DepartmentsContext);
