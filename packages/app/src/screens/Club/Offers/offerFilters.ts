import { FilterType, type Filters } from '~/components/search/Filter/filters';
import type { Configuration } from '~/graphql';
import { SortingOptions, type SalesType } from '~/graphql/enums';
import { offerTypes } from '~/rules/offerTypes';

/** The types of offers on the gateway that each filter stands for. */
const typesOf = {
  cashback: ['cashback_absolute', 'cashback_percentage'],
  combo: ['combo'],
  discount: ['general', 'percentage'],
  points: ['points'],
  takepay: ['takepay'],
} as const satisfies Record<string, SalesType[]>;

export type OfferFilter = keyof typeof typesOf;

/** The types to request: those of the chosen filters, or all of them. */
export const wantedTypes = (chosen: readonly OfferFilter[]): SalesType[] =>
  chosen.length ? chosen.flatMap((name) => typesOf[name]) : [...offerTypes];

/** The filters for the kinds of offers that the retailer's club has. */
export function offeredFilters(modules: Configuration['modules']): OfferFilter[] {
  const { advanced_discounts, cashback, cashback_percentage, points } = modules ?? {};
  return [
    ...(advanced_discounts?.active ? (['combo', 'takepay', 'discount'] as const) : []),
    ...(cashback?.active || cashback_percentage?.active ? (['cashback'] as const) : []),
    ...(points?.active ? (['points'] as const) : []),
  ];
}

const option = (value: string) => ({ value });

export const filtersFor = (
  sortBy: SortingOptions,
  chosen: readonly OfferFilter[],
  offered: readonly OfferFilter[],
): Filters => ({
  sort_by: {
    type: FilterType.SINGLE_CHOICE,
    options: Object.values(SortingOptions).map(option),
    initialSelection: option(sortBy),
    default: option('RELEVANCE'),
    showBadgeIfNotDefault: false,
  },
  ...(offered.length && {
    offer_type: {
      type: FilterType.MULTIPLE_SELECTION,
      options: offered.map(option),
      initialSelection: chosen.map(option),
      default: [],
      showBadgeIfNotDefault: true,
    },
  }),
});
