/*
 * Holds the choices on the offers screen: search term, sorting, kinds of offers, list and
 * department. They form the request for `useOfferLists`, and its answer is joined with them into
 * one context value. Most handlers just set state, and the changed request makes the lists load. A
 * refresh, a further page and a repeated search after a failure ask explicitly.
 */
import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';
import type { FilterSelection } from '~/components/search/Filter/filters';
import { useApp } from '~/contexts/app/AppProvider';
import type { SortingOptions } from '~/graphql/enums';
import { useSteadyValue } from '~/hooks/useSteadyValue';
import type { RouteParams } from '~/navigation/routeParams';
import { useNavigator } from '~/navigation/useNavigator';
import { filtersFor, offeredFilters, wantedTypes, type OfferFilter } from './offerFilters';
import { allDepartments, useOfferLists, type OfferListName } from './useOfferLists';

export type OffersType = RouteParams['club_offers']['type'];

/**
 * A shared array keeps its identity between renders, so an empty choice of kinds doesn't make the
 * memo for `filters` run again.
 */
const none: [] = [];

/** `ownType` holds for a route that names none. */
function useOffersValue(ownType?: OffersType) {
  // The route may have no parameters at all. A type that it does name wins over `ownType`, as a
  // default only replaces undefined.
  const { params: { type = ownType, cashback } = {} } = useNavigator<'club_offers'>();
  const { configuration } = useApp();
  const initialList = type === 'personalized' ? 'exclusive' : 'club';
  const [search, setSearch] = useState('');
  const [sortBy, setSortBy] = useState<SortingOptions>('RELEVANCE');
  // The route's `cashback` only sets the starting value; from then on the customer's filters
  // decide.
  const [kinds, setKinds] = useState<readonly OfferFilter[]>(cashback ? ['cashback'] : none);
  const [chosen, setChosen] = useState<OfferListName>(initialList);
  const [departmentFilter, setDepartmentFilter] = useState(allDepartments);

  // What remains in `lists` is `isLoading` and `isRefreshing`, which enter the context unchanged.
  const { list, filledLists, isEitherLoading, onRefresh, departments, ...lists } = useOfferLists({
    request: { activatable: type === 'activatable', search, sortBy, types: wantedTypes(kinds) },
    initialList,
    chosen,
    departmentFilter: search ? allDepartments : departmentFilter, // a search covers all departments
  });
  // a list that is loading may have offers again, such as after a search without results
  if (!isEitherLoading && filledLists.length && !filledLists.includes(chosen)) setChosen(filledLists[0]);

  const modules = configuration?.modules;
  const filters = useMemo(
    () => filtersFor(sortBy, kinds, offeredFilters(modules ?? null)),
    [sortBy, kinds, modules],
  );

  return useSteadyValue({
    ...lists,
    type,
    search,
    chosen,
    hasBothLists: filledLists.length > 1,
    offers: list.offers,
    records: list.records,
    hasFailed: list.hasFailed,
    isLoadingMore: list.isLoadingMore,
    hasMoreFailed: list.hasMoreFailed,
    departments: search ? none : departments,
    departmentFilter,
    filters,
    onRefresh: () => void onRefresh(),
    onFetchMore: () => void list.onFetchMore(),
    onSearch(term: string) {
      // the same search sends no new request by itself
      if (list.hasFailed && term === search) void onRefresh();
      setSearch(term);
    },
    // A missing selection falls back to RELEVANCE and to no kinds, which `wantedTypes` reads as
    // all types.
    onApplyFilters({ sort_by, offer_type = none }: FilterSelection) {
      setSortBy((sort_by?.[0]?.value as SortingOptions) ?? 'RELEVANCE');
      setKinds(offer_type.map(({ value }) => value as OfferFilter));
    },
    // Each list has departments of its own, so the filter starts over when the list changes.
    onChangeList(name: OfferListName) {
      setChosen(name);
      setDepartmentFilter(allDepartments);
    },
    /** Level 0 chooses a department, or all of them if there is no id. Level 1 chooses a category in it. */
    onChangeCategory: (id: string | null, level: 0 | 1) =>
      setDepartmentFilter((current) =>
        level ? { ...current, categoryId: id } : { departmentId: id, categoryId: null },
      ),
  });
}

/**
 * Outside the provider the fields are all undefined, so `useOffers` belongs below it.
 */
const OffersContext = createContext({} as ReturnType<typeof useOffersValue>);

export const OffersProvider = ({ type, children }: PropsWithChildren<{ type?: OffersType }>) => (
  <OffersContext value={useOffersValue(type)}>{children}</OffersContext>
);

export const useOffers = () => useContext(OffersContext);
