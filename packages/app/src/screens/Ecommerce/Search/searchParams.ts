import type { FilterSelection } from '~/components/search/Filter/filters';
import { ProductSortByType } from '~/graphql/enums';
import type { ParamsOf } from '~/navigation/routeParams';

export type SearchRoute = ParamsOf<'search'>;

/** What to search for, as the gateway's query needs it. */
export interface SearchParams {
  search?: string;
  /** The id of a department or of a subdepartment. */
  departmentId?: string;
  /** The name of a page of chosen products. Its `departmentId` is always `pageDepartment`. */
  slugPage?: string;
  sortBy?: ProductSortByType;
  brandIds?: string[];
  price?: { minimumPrice: number; maximumPrice: number };
}

export const pageSize = 30;

export function paramsOf(route: SearchRoute): SearchParams {
  const { brandIds = [], slugPage, sortBy } = route;
  const [minimumPrice, maximumPrice] = [Number(route.minimumPrice), Number(route.maximumPrice)];
  const brands = (typeof brandIds === 'string' ? brandIds.split(',') : brandIds).filter(Boolean);
  return {
    search: route.q || undefined,
    departmentId: route.subdepartmentId || route.departmentId || undefined,
    slugPage: slugPage || undefined,
    // a web address can contain any text
    sortBy: sortBy && Object.hasOwn(ProductSortByType, sortBy) ? sortBy : 'RELEVANCE',
    brandIds: brands.length ? brands : undefined,
    price: minimumPrice && maximumPrice ? { minimumPrice, maximumPrice } : undefined,
  };
}

/** The query variables for the first page of results. */
export const firstPage = (storeId: string, params: SearchParams) => ({
  page: 1,
  pageSize,
  storeId,
  ...params,
});

/** Whether there is anything to search for. If not, the screen waits until the customer has typed a word. */
export const hasSearchCriteria = ({ search, departmentId, brandIds, price, sortBy }: SearchParams) =>
  Boolean(search || departmentId || brandIds?.length || price || (sortBy && sortBy !== 'RELEVANCE'));

/** Applies the chosen filters. Parameters that have no filter in the sheet stay as they are. */
export function withFilters(
  params: SearchParams,
  { sort_by, brands, prices }: FilterSelection,
): SearchParams {
  const [lowest, highest] = prices ?? [];
  return {
    ...params,
    sortBy: (sort_by?.[0]?.value as ProductSortByType) ?? params.sortBy,
    brandIds: brands ? brands.flatMap(({ id }) => id ?? []) : params.brandIds,
    price: highest
      ? { minimumPrice: Number(lowest.value), maximumPrice: Number(highest.value) }
      : params.price,
  };
}
