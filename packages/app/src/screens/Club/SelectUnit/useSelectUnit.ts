/*
 * Passes the club's units to the place picker, stores the picked one as the selection, and skips
 * questions that have a single answer.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { useHomeOfChoice } from '~/components/store/PlacePicker/useHomeOfChoice';
import { usePlacePicker } from '~/components/store/PlacePicker/usePlacePicker';
import { useSelectedUnit } from '~/contexts/selection/selection';
import { useGetUnitsQuery } from '~/graphql/stores/getUnits';
import type { Unit } from '~/graphql/stores/unitFragment';

/** The club's units, and the choice of the one whose offers the customer sees. */
export function useSelectUnit() {
  const query = useGetUnitsQuery();
  const all = query.data?.units;
  // The memo keeps the same array between renders. A new one each time would run the effect below
  // again and again.
  const units = useMemo(() => all?.filter(({ mobile }) => mobile) ?? [], [all]);
  // Counts units without `mobile` too. If one of two units is left after the filter, `total` is 2
  // and that unit isn't chosen unasked.
  const total = all?.length ?? 0;
  const picker = usePlacePicker({ texts: 'select_unit', query, stores: units, total });

  const [selected, select] = useSelectedUnit();
  const openHome = useHomeOfChoice('tab_club_home', selected?._id);
  const choose = ({ _id }: Unit) => {
    if (_id === selected?._id) openHome();
    else select(_id);
  };

  const skipOnlyChoices = useEffectEvent(() => {
    const [state, ...others] = picker.groups;
    if (picker.step === 'states' && state && !others.length) picker.openState(state.name);
    else if (total === 1 && units.length) choose(units[0]);
  });
  // Only new units start this. If the step did too, a customer going back to a single state would
  // be sent forward again at once.
  useEffect(() => skipOnlyChoices(), [units]);

  return { picker, onChoose: choose };
}
