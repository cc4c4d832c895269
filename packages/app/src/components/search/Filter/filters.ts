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
  /** What is in force now. */
  initialSelection?: Choice;
  /** What clearing the filters brings back. A slider moves between its two values. */
  default?: Choice;
  /** The options are called by their values; otherwise they have texts of their own. */
  raw?: boolean;
  /** Says on the filters' button that it isn't at its default. */
  showBadgeIfNotDefault: boolean;
}

/** By their keys, in the order in which they are shown. */
export type Filters = Record<string, FilterDefinition>;

/** What is chosen under each key; of a slider its lower and its upper value. */
export type FilterSelection = Record<string, readonly FilterOption[]>;

const listOf = (choice: Choice = []): readonly FilterOption[] => ('value' in choice ? [choice] : choice);

const isSame = (one: FilterOption, other: FilterOption) => one.id === other.id && one.value === other.value;

export const holds = (chosen: readonly FilterOption[], option: FilterOption) =>
  chosen.some((one) => isSame(one, option));

export const selectionOf = (filters: Filters, which: 'initialSelection' | 'default'): FilterSelection =>
  Object.fromEntries(Object.entries(filters).map(([key, filter]) => [key, listOf(filter[which])]));

/** Whether a filter that says so isn't at its default. */
export const isFiltered = (filters: Filters) =>
  Object.values(filters).some((filter) => {
    const [current, unset] = [listOf(filter.initialSelection), listOf(filter.default)];
    const isDefault =
      current.length === unset.length && current.every((option, place) => isSame(option, unset[place]));
    return filter.showBadgeIfNotDefault && !isDefault;
  });

/** The choice after an option was pressed. */
export function choose(type: FilterType, chosen: readonly FilterOption[], option: FilterOption) {
  if (type === FilterType.SINGLE_CHOICE) return [option];
  return holds(chosen, option) ? chosen.filter((one) => !isSame(one, option)) : [...chosen, option];
}
