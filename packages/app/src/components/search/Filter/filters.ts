export const FilterType = { MULTIPLE_SELECTION: 0, SINGLE_CHOICE: 1, SLIDER: 2 } as const;
export type FilterType = (typeof FilterType)[keyof typeof FilterType];

export interface FilterOption {
  id?: string;
  value: string | number;
}

type Choice = FilterOption | readonly FilterOption[];

export interface FilterDefinition {
  options: readonly FilterOption[];
  type: FilterType;
  /** The options that apply now. */
  initialSelection?: Choice;
  /** The options that apply after clearing the filters. For a slider these are its lowest and its highest value. */
  default?: Choice;
  /** Shows the options' values as they are. Otherwise each option has a translated text. */
  raw?: boolean;
  /** Whether the filters' button shows a dot while this filter isn't at its default. */
  showBadgeIfNotDefault: boolean;
}

/** The filters by their keys, in the order in which they are shown. */
export type Filters = Record<string, FilterDefinition>;

/** The chosen options by the filters' keys. For a slider these are its lower and its upper value. */
export type FilterSelection = Record<string, readonly FilterOption[]>;

const listOf = (choice: Choice = []): readonly FilterOption[] => ('value' in choice ? [choice] : choice);

const isSame = (one: FilterOption, other: FilterOption) => one.id === other.id && one.value === other.value;

export const isChosen = (chosen: readonly FilterOption[], option: FilterOption) =>
  chosen.some((one) => isSame(one, option));

export const selectionOf = (filters: Filters, which: 'initialSelection' | 'default'): FilterSelection =>
  Object.fromEntries(Object.entries(filters).map(([key, filter]) => [key, listOf(filter[which])]));

/** Whether the filters' button shows its dot. */
export const isFiltered = (filters: Filters) =>
  Object.values(filters).some((filter) => {
    const [current, unset] = [listOf(filter.initialSelection), listOf(filter.default)];
    const isDefault =
      current.length === unset.length && current.every((option, place) => isSame(option, unset[place]));
    return filter.showBadgeIfNotDefault && !isDefault;
  });

/** Returns the chosen options after a press on `option`. */
export function choose(type: FilterType, chosen: readonly FilterOption[], option: FilterOption) {
  if (type === FilterType.SINGLE_CHOICE) return [option];
  return isChosen(chosen, option) ? chosen.filter((one) => !isSame(one, option)) : [...chosen, option];
}
