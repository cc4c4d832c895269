import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';
import type { FilterSelection } from '~/components/search/Filter/filters';
import { useApp } from '~/contexts/app/AppProvider';
import type { SortingOptions } from '~/graphql/enums';
import { useSteadyValue } from '~/hooks/useSteadyValue';
import { useNavigator } from '~/navigation/useNavigator';
import { filtersFor, offeredFilters, wantedTypes, type OfferFilter } from './offerFilters';
import { useOfferLists, type OfferListName } from './useOfferLists';

interface OffersRoute {
  type?: 'personalized' | 'general' | 'activatable';
  /** Any text: begins with the offers that give cashback. */
  cashback?: string;
}

type Place = Record<'departmentId' | 'categoryId', string | null>;
const everywhere: Place = { departmentId: null, categoryId: null };
const none: [] = [];

function useOffersValue() {
  const { params: { type, cashback } = {} } = useNavigator<OffersRoute>();
  const { configuration } = useApp();
  const opensOn = type === 'personalized' ? 'exclusive' : 'club';
  const [search, setSearch] = useState('');
  const [sortBy, setSortBy] = useState<SortingOptions>('RELEVANCE');
  const [kinds, setKinds] = useState<readonly OfferFilter[]>(cashback ? ['cashback'] : none);
  const [chosen, setChosen] = useState<OfferListName>(opensOn);
  const [place, setPlace] = useState(everywhere);

  const { list, open, onRefresh, departments, ...lists } = useOfferLists({
    question: { activatable: type === 'activatable', search, sortBy, types: wantedTypes(kinds) },
    opensOn,
    chosen,
    place: search ? everywhere : place, // a word is looked for everywhere
  });
  if (open.length && !open.includes(chosen)) setChosen(open[0]);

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
    hasBothLists: open.length > 1,
    offers: list.offers,
    records: list.records,
    hasFailed: list.hasFailed,
    isLoadingMore: list.isLoadingMore,
    hasMoreFailed: list.hasMoreFailed,
    departments: search ? none : departments,
    place,
    filters,
    onRefresh: () => void onRefresh(),
    onFetchMore: () => void list.onFetchMore(),
    onSearch(term: string) {
      // the same question leads to no new request by itself
      if (list.hasFailed && term === search) void onRefresh();
      setSearch(term);
    },
    onApplyFilters({ sort_by, offer_type = none }: FilterSelection) {
      setSortBy((sort_by?.[0]?.value as SortingOptions) ?? 'RELEVANCE');
      setKinds(offer_type.map(({ value }) => value as OfferFilter));
    },
    onChangeList(name: OfferListName) {
      setChosen(name);
      setPlace(everywhere);
    },
    /** `level` is 0 for a whole department, or without an id for all of them, and 1 for a category in it. */
    onChangeCategory: (id: string | null, level: 0 | 1) =>
      setPlace((current) =>
        level ? { ...current, categoryId: id } : { departmentId: id, categoryId: null },
      ),
  });
}

const OffersContext = createContext({} as ReturnType<typeof useOffersValue>);

export const OffersProvider = ({ children }: PropsWithChildren) => (
  <OffersContext value={useOffersValue()}>{children}</OffersContext>
);

export const useOffers = () => useContext(OffersContext);
