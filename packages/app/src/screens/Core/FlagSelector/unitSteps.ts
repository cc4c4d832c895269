import type { Unit } from '~/graphql/stores/unitFragment';

/** The steps with their route parameters. */
export type UnitSteps = {
  store_selection_flags: undefined;
  store_selection_states: undefined;
  store_selection_cities: { state?: string } | undefined;
  store_selection_stores: { state?: string; city?: string } | undefined;
};

type Units = readonly Unit[] | undefined;

const hasMultiple = (field: 'federative_unit_name' | 'city_name') => (units: Units) =>
  new Set(units?.map(({ address_components: address }) => address?.[field] ?? null)).size > 1;

export const hasMultipleStates = hasMultiple('federative_unit_name');
export const hasMultipleCities = hasMultiple('city_name');

/** A customer whose position is known sees the nearest units at once. */
export function firstUnitStep(
  units: Units,
  hasPosition: boolean,
): Exclude<keyof UnitSteps, 'store_selection_flags'> {
  if (hasPosition) return 'store_selection_stores';
  if (hasMultipleStates(units)) return 'store_selection_states';
  return hasMultipleCities(units) ? 'store_selection_cities' : 'store_selection_stores';
}

interface Remembered {
  flagId: string;
  /** The unit that the customer chose last for each flag. */
  storeByFlag: Partial<Record<string, string>>;
  selectedUnitId: string | null;
}

/** The unit to select without asking: the one that the customer chose for the flag before, or the flag's only one. */
export function autoSelectedUnit(units: readonly Unit[], remembered?: Remembered): Unit | undefined {
  const rememberedId = remembered && rememberedUnit(remembered);
  return units.find(({ _id }) => _id === rememberedId) ?? (units.length === 1 ? units[0] : undefined);
}

/** While nothing is stored for any flag, the selected unit may belong to this one. */
const rememberedUnit = ({ flagId, storeByFlag, selectedUnitId }: Remembered) =>
  Object.keys(storeByFlag).length ? storeByFlag[flagId] : selectedUnitId;
