import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';
import { usePagination } from '~/client/usePagination';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import type { FilterSelection } from '~/components/search/Filter/filters';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useProductsListQuery } from '~/graphql/catalogue/productsList';
import { useSteadyValue } from '~/hooks/useSteadyValue';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { filtersFor, type Offered } from './filtersFor';
import {
  asksForSomething,
  firstPage,
  pageSize,
  paramsOf,
  withFilters,
  type SearchParams,
  type SearchRoute,
} from './searchParams';
import { useDepartmentTabs } from './useDepartmentTabs';

function useSearchValue() {
  const { params: route = {} } = useNavigator<SearchRoute>();
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const { showSnackbar } = useSnackBar();
  const [searchParams, setSearchParams] = useState(() => paramsOf(route));
  /** Where an emptied field leads back to. */
  const [place, setPlace] = useState<SearchParams>(() => ({ ...paramsOf(route), search: undefined }));

  const queryResponse = useProductsListQuery({
    variables: firstPage(storeId ?? '', searchParams),
    skip: !storeId || !asksForSomething(searchParams),
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const list = usePagination({
    queryResponse,
    pageSize,
    onError: () => showSnackbar(translate('screen.search.error_get_more_products'), 'danger'),
  });
  const found = list.data?.ecommerceProducts;
  const subject = [searchParams.search, searchParams.departmentId, storeId];
  const offered = useFirstOffer(found?.meta, { subject, isAnswered: !list.isRefetching });
  const filters = useMemo(() => filtersFor(offered, searchParams), [offered, searchParams]);
  const tabs = useDepartmentTabs(route.departmentId, place.departmentId, Boolean(searchParams.search));

  return useSteadyValue({
    ...tabs,
    searchParams,
    filters,
    products: found?.products ?? none,
    records: found?.records ?? 0,
    isAsked: asksForSomething(searchParams),
    /** The first page is on its way, for whatever reason. */
    isLoading: list.isLoading || list.isRefetching,
    isRefetching: list.isRefetching,
    isLoadingMore: list.isLoadingMore,
    hasMoreFailed: list.hasMoreFailed,
    hasFailed: list.hasFailed,
    onRefetch: () => void list.onRefetch(),
    onFetchMore: () => void list.onFetchMore(),
    onSearch(term: string) {
      const params = term ? { search: term } : place;
      // the same question leads to no new request by itself
      if (list.hasFailed && JSON.stringify(params) === JSON.stringify(searchParams)) void list.onRefetch();
      setSearchParams(params);
    },
    onChangeCategory(departmentId: string | null) {
      const department = { departmentId: departmentId ?? undefined };
      setPlace(department);
      setSearchParams(({ sortBy }) => ({ sortBy, ...department }));
    },
    onFilter: (selection: FilterSelection) => setSearchParams((params) => withFilters(params, selection)),
  });
}

const none: [] = [];
const nothing: Offered = {};

/** What can be filtered by is told by the first answer about a subject: filters in force would narrow it. */
function useFirstOffer(
  offer: Offered | null | undefined,
  { subject, isAnswered }: { subject: unknown[]; isAnswered: boolean },
): Offered {
  const about = JSON.stringify(subject);
  const [first, setFirst] = useState<{ about: string; offer: Offered; isAnswered: boolean }>();
  const isKnown = first?.about === about;
  // what is shown from an earlier visit stands in until the answer has come
  if (isKnown && (first.isAnswered || !isAnswered)) return first.offer;
  if (offer) setFirst({ about, offer, isAnswered });
  return isKnown ? first.offer : nothing;
}

const SearchContext = createContext({} as ReturnType<typeof useSearchValue>);

export const SearchProvider = ({ children }: PropsWithChildren) => (
  <SearchContext value={useSearchValue()}>{children}</SearchContext>
);

export const useSearch = () => useContext(SearchContext);
