/*
 * Turns the brands and prices offered by the gateway into the filter sheet's options, and marks
 * those that the current search parameters already use. The order can always be chosen, while
 * brands and prices appear only if the answer has them.
 */
import { FilterType, type Filters } from '~/components/search/Filter/filters';
import { ProductSortByType } from '~/graphql/enums';
import type { SearchParams } from './searchParams';

/** The filter options in the gateway's answer to a search. */
export interface Offered {
  brands?: readonly { id?: string | null; name?: string | null }[] | null;
  price?: { minimumPrice?: number | null; maximumPrice?: number | null } | null;
}

const option = (value: string | number) => ({ value });

export function filtersFor({ brands, price }: Offered, params: SearchParams): Filters {
  const filters: Filters = {
    sort_by: {
      type: FilterType.SINGLE_CHOICE,
      options: Object.values(ProductSortByType).map(option),
      initialSelection: option(params.sortBy ?? 'RELEVANCE'),
      default: option('RELEVANCE'),
      showBadgeIfNotDefault: false,
    },
  };
  if (brands?.length) {
    const options = brands.map(({ id, name }) => ({ id: id ?? undefined, value: name ?? '' }));
    // Brands from the route that the answer doesn't offer are left out, as are those without an id
    // or a name.
    filters.brands = {
      type: FilterType.MULTIPLE_SELECTION,
      options,
      initialSelection: options.filter(({ id, value }) => id && value && params.brandIds?.includes(id)),
      default: [],
      raw: true,
      showBadgeIfNotDefault: true,
    };
  }
  // A missing or zero bound on either side means no price filter.
  if (price?.minimumPrice && price.maximumPrice) {
    const bounds = [Math.floor(price.minimumPrice), Math.ceil(price.maximumPrice)];
    const { minimumPrice, maximumPrice } = params.price ?? price;
    // a banner's price range may be wider than the products' prices, or lie beside them
    const [lowest, highest] = bounds;
    // With bounds of 5 and 23, a chosen range of 10 to 50 becomes 10 to 23, and one of 30 to 50
    // becomes 23 to 23.
    const chosen = [Math.floor(minimumPrice!), Math.ceil(maximumPrice!)].map((end) =>
      Math.min(Math.max(end, lowest), highest),
    );
    filters.prices = {
      type: FilterType.SLIDER,
      options: bounds.map(option),
      initialSelection: chosen.map(option),
      default: bounds.map(option),
      raw: true,
      showBadgeIfNotDefault: true,
    };
  }
  return filters;
}
