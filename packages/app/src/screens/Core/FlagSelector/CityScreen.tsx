/*
 * Lists the cities of the available units, limited to the state in the route's parameters if there
 * is one, and narrows them by the search text. A tap on a city leads to its stores. Units and
 * position come from the shared provider, and only the search text belongs to this screen.
 */
import { useState } from 'react';
import { byCode, citiesOf } from '~/components/store/PlacePicker/groups';
import { PlaceRows } from '~/components/store/PlacePicker/PlaceRows';
import { placeOf } from '~/components/store/StoreItem/places';
import { useNavigation, useRoute, type RouteProp } from '~/navigation/library';
import type { NativeStackNavigationProp } from '~/navigation/navigators';
import { matches } from '~/utils/text';
import { GroupItem } from './GroupItem';
import { useFlagSelector } from './FlagSelectorProvider';
import { StepFrame } from './StepFrame';
import type { UnitSteps } from './unitSteps';

export function CityScreen() {
  const { push } = useNavigation<NativeStackNavigationProp<UnitSteps>>();
  const { params } = useRoute<RouteProp<UnitSteps, 'store_selection_cities'>>();
  const { units, position } = useFlagSelector();
  const [search, setSearch] = useState('');
  // A unit without address components has no city to be grouped under, so it drops out before the
  // cities are counted.
  const places = units.filter((unit) => unit.address_components).map(placeOf);
  return (
    <StepFrame
      title="screen.select_store.title_city"
      search={search}
      onSearch={setSearch}
      placeholder="screen.select_store.search_placeholder_city"
      shortcut={
        position && {
          label: 'screen.select_unit.find_by_proximity',
          // Without parameters the stores screen limits nothing, so this way shows the units of
          // all cities.
          onPress: () => push('store_selection_stores'),
        }
      }
    >
      <PlaceRows
        rows={citiesOf(places, params?.state, byCode).filter(matches(search))}
        keyOf={({ name }) => name}
        emptyMessage="screen.select_unit.empty_city"
        renderRow={(city) => (
          <GroupItem {...city} onPress={() => push('store_selection_stores', { city: city.name })} />
        )}
      />
    </StepFrame>
  );
}
