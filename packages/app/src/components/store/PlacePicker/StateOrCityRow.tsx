/*
 * Turns a `Group` into a pressable row whose subtitle and spoken label both contain the number of
 * places.
 */
import { translate } from '~/i18n/translate';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import type { Group } from './groups';

type StateOrCityRowProps = {
  group: Group;
  kind: 'state' | 'city';
  /** The group of texts to show. */
  texts: 'select_store' | 'select_unit';
  /** Counts from 0. */
  index: number;
  /**
   * Gets the bare name, which the picker uses to find the group's places.
   */
  onPress: (name: string) => void;
};

/**
 * Numbers are added from 1, so the first state is `selectUnitListState_1`.
 */
const testIds = { state: 'selectUnitListState_', city: 'selectUnitListCity_' };

/** A state or a city with the number of its places. */
export function StateOrCityRow({ group: { name, count }, kind, texts, index, onPress }: StateOrCityRowProps) {
  // A count of 1 takes the singular text, any other count the plural.
  const stores = `${count} ${translate(`screen.select_store.store_${count === 1 ? 'one' : 'other'}`)}`;
  return (
    <ListItem
      raw
      title={name}
      subtitle={stores}
      py="t7/2"
      testID={`${testIds[kind]}${index + 1}`}
      accessibilityLabel={translate(`accessibility.screen.${texts}.components.selected_${kind}`, {
        id: index + 1,
        name: `${name}, ${stores}`,
      })}
      onPress={() => onPress(name)}
    />
  );
}
