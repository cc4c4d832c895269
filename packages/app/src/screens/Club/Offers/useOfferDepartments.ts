/*
 * Loads the departments of one list of offers and reshapes them into the categories that the
 * selector takes. A query that is disabled, or has failed without data, gives an empty array.
 */
import { useMemo } from 'react';
import type { Category } from '~/components/search/CategorySelector/categories';
import { useGetDepartmentsQuery } from '~/graphql/clubOffers/getDepartments';
import { offerTypes } from '~/rules/offerTypes';

/** The departments that have offers in one of the two lists. Undefined while they load. */
export function useOfferDepartments({
  isEnabled,
  ...list
}: {
  unit: string;
  personalized: boolean;
  isEnabled: boolean;
}) {
  // All types are requested whatever filters are chosen, so the tabs don't change with the
  // filters.
  const { data, loading, refetch } = useGetDepartmentsQuery({
    variables: { ...list, types: [...offerTypes] },
    skip: !isEnabled,
    fetchPolicy: 'no-cache',
    onError: (error) => console.warn('error on loading the departments of the offers:', error),
  });
  const departments = useMemo(
    () =>
      (data?.clubDepartments ?? []).map(({ id, name, categories }): Category => ({
        id: id ?? '',
        name,
        children: categories,
      })),
    [data],
  );
  return {
    departments: loading && !data ? undefined : departments,
    // A failure resolves instead of rejecting; otherwise the `Promise.all` in `onRefresh` would
    // reject and `isRefreshing` would stay true.
    refetch: async () => isEnabled && refetch().catch(ignore),
  };
}

const ignore = () => {}; // `onError` has logged the failure
