/*
 * Connects `MissingPlace` to the selected unit id and the unit query, which is skipped while there
 * is no id. `UnitChoice` wraps the message and supplies the function that its button calls.
 */
import { useReactiveState } from '~/client/useReactiveState';
import { selectedUnitIdReactiveVar } from '~/client/variables';
import { useGetUnitsQuery } from '~/graphql/stores/getUnits';
import { UnitChoice } from '../UnitChoice';
import { MissingPlace } from './MissingPlace';

/** Shown in place of a club unit's offers while no unit is known. */
export function MissingUnit() {
  const [unitId] = useReactiveState(selectedUnitIdReactiveVar);
  const query = useGetUnitsQuery({ skip: !unitId });
  return (
    <UnitChoice>
      {(choose) => (
        <MissingPlace
          title="component.missing_place.unit"
          subtitle="component.missing_place.unit_reason"
          query={query}
          onChoose={choose}
        />
      )}
    </UnitChoice>
  );
}
