/*
 * Lists the units that fit the search text and the city or state in the route, and hands a tapped
 * one to `onSelectUnit`, which opens the club. The same screen serves as a first step by distance
 * and as the last step after the groups, depending on whether the route has parameters.
 */
import { useState } from 'react';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedUnitIdReactiveVar } from '~/client/variables';
import { asInDictionary } from '~/components/store/PlacePicker/groups';
import { PlaceRows } from '~/components/store/PlacePicker/PlaceRows';
import { nearestFirst, placeOf } from '~/components/store/StoreItem/places';
import { StoreItem } from '~/components/store/StoreItem/StoreItem';
import { useNavigation, useRoute, type RouteProp } from '~/navigation/library';
import type { NativeStackNavigationProp } from '~/navigation/navigators';
import { matches } from '~/utils/text';
import { useFlagSelector } from './FlagSelectorProvider';
import { StepFrame } from './StepFrame';
import { hasMultipleCities, hasMultipleStates, type UnitSteps } from './unitSteps';

/**
 * A missing choice lets each unit through, so a route without parameters shows them all.
 */
const isIn = (name: string, chosen: string | undefined) => chosen === undefined || chosen === name;

export function StoresScreen() {
  const { push } = useNavigation<NativeStackNavigationProp<UnitSteps>>();
  const { city, state } = useRoute<RouteProp<UnitSteps, 'store_selection_stores'>>().params ?? {};
  const { units, position, onSelectUnit } = useFlagSelector();
  const [selectedUnitId] = useReactiveState(selectedUnitIdReactiveVar);
  const [search, setSearch] = useState('');

  const isFound = matches(search);
  // `filter` returns a new array, so the sort, which works in place, doesn't reorder the units
  // that the other steps share. The names are in order before `nearestFirst` receives the list.
  const shown = units
    .filter((unit) => isFound(unit) && isIn(placeOf(unit).city, city) && isIn(placeOf(unit).state, state))
    .sort((one, other) => asInDictionary(one.name, other.name));

  // The broadest useful grouping wins: units in two states lead to the states, units in two cities
  // of one state lead to the cities.
  const byGroup = hasMultipleStates(units)
    ? { label: 'screen.select_unit.find_by_state', step: 'store_selection_states' as const }
    : { label: 'screen.select_unit.find_by_city', step: 'store_selection_cities' as const };
  // With a single state and a single city a grouping would offer no choice. The button also needs
  // a known position, and it disappears once a city has been chosen.
  const hasGroups = hasMultipleStates(units) || hasMultipleCities(units);
  return (
    <StepFrame
      title="screen.select_store.title"
      search={search}
      onSearch={setSearch}
      placeholder="screen.select_store.search_placeholder"
      shortcut={
        position && hasGroups && city === undefined
          ? { label: byGroup.label, onPress: () => push(byGroup.step) }
          : null
      }
    >
      <PlaceRows
        rows={nearestFirst(shown, position)}
        keyOf={({ store }) => store._id}
        emptyMessage="screen.select_unit.empty"
        renderRow={(entry, index) => (
          <StoreItem
            storeWithDistance={entry}
            showDistance={Boolean(entry.distance)}
            isSelected={entry.store._id === selectedUnitId}
            index={index}
            onPress={onSelectUnit}
          />
        )}
      />
    </StepFrame>
  );
}
