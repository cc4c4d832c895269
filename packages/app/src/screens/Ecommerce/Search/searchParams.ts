import type { FilterSelection } from '~/components/search/Filter/filters';
import { ProductSortByType } from '~/graphql/enums';

/** What the route is opened with. A path gives texts only. */
export interface SearchRoute {
  q?: string;
  departmentId?: string;
  subdepartmentId?: string;
  sortBy?: ProductSortByType;
  /** Several in one text are parted by commas. */
  brandIds?: string | readonly string[];
  slugPage?: string;
  minimumPrice?: number | string;
  maximumPrice?: number | string;
}

/** What the gateway is asked for. */
export interface SearchParams {
  search?: string;
  /** Of a department or of a part of one. */
  departmentId?: string;
  /** A page of chosen products, which `pageDepartment` stands for. */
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
    // an address can hold anything
    sortBy: sortBy && Object.hasOwn(ProductSortByType, sortBy) ? sortBy : 'RELEVANCE',
    brandIds: brands.length ? brands : undefined,
    price: minimumPrice && maximumPrice ? { minimumPrice, maximumPrice } : undefined,
  };
}

/** The question for a search's first page. */
export const firstPage = (storeId: string, params: SearchParams) => ({
  page: 1,
  pageSize,
  storeId,
  ...params,
});

/** Whether there is anything to go by: an opened search without a word waits for one. */
export const asksForSomething = ({ search, departmentId, brandIds, price, sortBy }: SearchParams) =>
  Boolean(search || departmentId || brandIds?.length || price || (sortBy && sortBy !== 'RELEVANCE'));

/** What the filters' sheet didn't offer stays as it is. */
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
