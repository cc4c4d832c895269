import { useMemo } from 'react';
import type { Category } from '~/components/search/CategorySelector/categories';
import { useGetDepartmentsQuery } from '~/graphql/clubOffers/getDepartments';
import { offerTypes } from '~/rules/offerTypes';

/** The departments in which one of the two lists has offers. */
export function useOfferDepartments({
  isAsked,
  ...list
}: {
  unit: string;
  personalized: boolean;
  isAsked: boolean;
}) {
  const { data, refetch } = useGetDepartmentsQuery({
    variables: { ...list, types: [...offerTypes] },
    skip: !isAsked,
    fetchPolicy: 'no-cache',
    onError: (error) => console.warn('error on loading the departments of the offers:', error),
  });
  const departments = useMemo(
    () =>
      (data?.clubDepartments ?? []).flatMap((department): Category[] => {
        if (!department) return [];
        const { id, name, categories } = department;
        return [{ id, name, children: categories?.filter((category) => category !== null) }];
      }),
    [data],
  );
  return { departments, refetch: async () => isAsked && refetch().catch(ignore) };
}

const ignore = () => {}; // `onError` has told of it
