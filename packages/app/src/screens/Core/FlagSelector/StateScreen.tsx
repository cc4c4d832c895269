/*
 * Lists the states of the available units, narrowed by the search text, and leads from a tapped
 * state to its cities or straight to its stores. The units come from the provider, so they are
 * those of the chosen flag once there is one.
 */
import { useState } from 'react';
import { byCode, statesOf } from '~/components/store/PlacePicker/groups';
import { PlaceRows } from '~/components/store/PlacePicker/PlaceRows';
import { placeOf } from '~/components/store/StoreItem/places';
import { useNavigation } from '~/navigation/library';
import type { NativeStackNavigationProp } from '~/navigation/navigators';
import { matches } from '~/utils/text';
import { GroupItem } from './GroupItem';
import { useFlagSelector } from './FlagSelectorProvider';
import { StepFrame } from './StepFrame';
import { hasMultipleCities, type UnitSteps } from './unitSteps';

export function StateScreen() {
  const { push } = useNavigation<NativeStackNavigationProp<UnitSteps>>();
  const { units, position } = useFlagSelector();
  const [search, setSearch] = useState('');
  // Units without address components can't be assigned to a state and are left out of the counts.
  const places = units.filter((unit) => unit.address_components).map(placeOf);
  // Decided from all units, not just those of the tapped state. The state goes along either way,
  // so the next screen can limit its list.
  const openState = (state: string) =>
    hasMultipleCities(units)
      ? push('store_selection_cities', { state })
      : push('store_selection_stores', { state });
  return (
    <StepFrame
      search={search}
      onSearch={setSearch}
      placeholder="screen.select_store.search_placeholder_state"
      shortcut={
        position && {
          label: 'screen.select_unit.find_by_proximity',
          onPress: () => push('store_selection_stores'),
        }
      }
    >
      <PlaceRows
        rows={statesOf(places, byCode).filter(matches(search))}
        keyOf={({ name }) => name}
        renderRow={(state) => <GroupItem {...state} onPress={() => openState(state.name)} />}
      />
    </StepFrame>
  );
}
