/*
 * Holds the state of one search and shares it through a context with the search field, the tabs
 * and the results. The route gives the first parameters; later terms, tabs and filters replace
 * them in state, and the product query follows that state. Paging, filter options and department
 * tabs are derived from the query's answer and the parameters. Route changes are not read into the
 * state again, so the provider has to be mounted anew for a new route, as Search does with its
 * key.
 */
import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';
import { usePagination } from '~/client/usePagination';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import type { Filters, FilterSelection } from '~/components/search/Filter/filters';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useProductsListQuery } from '~/graphql/catalogue/productsList';
import { useSteadyValue } from '~/hooks/useSteadyValue';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { filtersFor, type Offered } from './filtersFor';
import {
  hasSearchCriteria,
  firstPage,
  pageSize,
  paramsOf,
  withFilters,
  type SearchParams,
} from './searchParams';
import { useDepartmentTabs } from './useDepartmentTabs';

interface SearchOptions {
  /** Returns how to search after the customer has applied the filters. */
  simplify?: (params: SearchParams, filters: Filters) => SearchParams;
}

function useSearchValue({ simplify = (params) => params }: SearchOptions) {
  const { params: route = {} } = useNavigator<'search'>();
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const { showSnackbar } = useSnackBar();
  // The initializer runs on mounting only; after that the route no longer decides what is
  // searched.
  const [searchParams, setSearchParams] = useState(() => paramsOf(route));
  /** What the screen shows again once the customer has emptied the search field. */
  const [paramsWithoutTerm, setParamsWithoutTerm] = useState<SearchParams>(() => ({
    ...paramsOf(route),
    search: undefined,
  }));

  // Cached products show at once while the gateway is asked again. Without a store or a criterion
  // no request is sent, so the empty store id never gets there.
  const queryResponse = useProductsListQuery({
    variables: firstPage(storeId ?? '', searchParams),
    skip: !storeId || !hasSearchCriteria(searchParams),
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
  // Brand, price and order are left out on purpose: changing them must keep the options already
  // offered, while another term, department or store needs new ones.
  const subject = [searchParams.search, searchParams.departmentId, storeId];
  const offered = useFirstOffer(found?.meta, { subject, isAnswered: !list.isRefetching });
  const filters = useMemo(() => filtersFor(offered, searchParams), [offered, searchParams]);
  const tabs = useDepartmentTabs(
    route.departmentId,
    paramsWithoutTerm.departmentId,
    Boolean(searchParams.search),
  );

  return useSteadyValue({
    ...tabs,
    searchParams,
    filters,
    products: found?.products ?? none,
    records: found?.records ?? found?.products.length ?? 0,
    hasCriteria: hasSearchCriteria(searchParams),
    /** The first page is loading, for the first time or again. */
    isLoading: list.isLoading || list.isRefetching,
    isRefetching: list.isRefetching,
    isLoadingMore: list.isLoadingMore,
    hasMoreFailed: list.hasMoreFailed,
    hasFailed: list.hasFailed,
    onRefetch: () => void list.onRefetch(),
    onFetchMore: () => void list.onFetchMore(),
    onSearch(term: string) {
      // A term stands alone, so department, brands, price and order are dropped. An emptied field
      // restores the parameters kept for it.
      const params = term ? { search: term } : paramsWithoutTerm;
      // the same parameters alone wouldn't send a new request
      if (list.hasFailed && JSON.stringify(params) === JSON.stringify(searchParams)) void list.onRefetch();
      setSearchParams(params);
    },
    onChangeCategory(departmentId: string | null) {
      // Null stands for no department and becomes undefined, so it doesn't count as a criterion.
      const department = { departmentId: departmentId ?? undefined };
      setParamsWithoutTerm(department);
      // The chosen order survives a change of tab, but brands and price don't, as they were picked
      // from another department's products.
      setSearchParams(({ sortBy }) => ({ sortBy, ...department }));
    },
    onFilter: (selection: FilterSelection) =>
      setSearchParams((params) => simplify(withFilters(params, selection), filters)),
  });
}

/**
 * One shared array keeps its identity between renders, so an empty result doesn't look like a
 * change.
 */
const none: [] = [];
const nothing: Offered = {};

/**
 * Returns the filter options from the first answer about a `subject`. Later answers contain only the options that the
 * chosen filters have left.
 */
function useFirstOffer(
  offer: Offered | null | undefined,
  { subject, isAnswered }: { subject: unknown[]; isAnswered: boolean },
): Offered {
  // The subject is a new array in each render, so it is compared by its text.
  const subjectKey = JSON.stringify(subject);
  const [first, setFirst] = useState<{ subjectKey: string; offer: Offered; isAnswered: boolean }>();
  const isKnown = first?.subjectKey === subjectKey;
  // options from the cache of an earlier visit count only until the gateway has answered
  if (isKnown && (first.isAnswered || !isAnswered)) return first.offer;
  // Setting state while rendering makes React render again at once. It can't loop: a subject is
  // stored when it is new, and once more when a cached offer gives way to the answered one; after
  // that the return above is taken.
  if (offer) setFirst({ subjectKey, offer, isAnswered });
  return isKnown ? first.offer : nothing;
}

/**
 * The empty default means that useSearch outside the provider yields undefined fields instead of
 * an error.
 */
const SearchContext = createContext({} as ReturnType<typeof useSearchValue>);

export const SearchProvider = ({ children, ...options }: PropsWithChildren<SearchOptions>) => (
  <SearchContext value={useSearchValue(options)}>{children}</SearchContext>
);

export const useSearch = () => useContext(SearchContext);
