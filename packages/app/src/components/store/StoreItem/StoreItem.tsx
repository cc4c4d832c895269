/*
 * Turns a store or unit and its distance into a list row. `placeOf` hides the difference between
 * the two types, so the row needs no cases of its own, and `onPress` gets the original item back.
 * The distance appears twice, as a badge before the title and as words in the spoken label.
 */
import { useCallback } from 'react';
import type { Store } from '~/graphql/stores/storeFragment';
import type { Unit } from '~/graphql/stores/unitFragment';
import { translate } from '~/i18n/translate';
import { radius } from '~/theme/tokens';
import { Container } from '~/components/kit/Container/Container';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { distanceMeasure } from '~/components/kit/RoundedDistance/distanceMeasure';
import { RoundedDistance } from '~/components/kit/RoundedDistance/RoundedDistance';
import { placeOf, type StoreWithDistance } from './places';

type StoreItemProps<Item extends Store | Unit> = {
  storeWithDistance: StoreWithDistance<Item>;
  onPress?: (store: Item) => void;
  showDistance?: boolean;
  /** Its place in the list, from 0. */
  index: number;
  isSelected?: boolean;
  /** The store has been chosen, and is still being opened. */
  loading?: boolean;
};

/**
 * Spread over the row's props when it is selected. Besides the border it sets `aria-current`, so
 * that the selection isn't conveyed by looks alone.
 */
const selected = {
  px: 't3',
  borderWidth: 1,
  borderRadius: radius.control,
  borderColor: 'client.secondary.backgroundColor',
  'aria-current': true,
} as const;

/** An online store or a club unit, to choose from a list. */
export function StoreItem<Item extends Store | Unit>({
  storeWithDistance: { store, distance },
  onPress,
  showDistance = false,
  index,
  isSelected = false,
  loading,
}: StoreItemProps<Item>) {
  const { name, address } = placeOf(store);
  const { measure, unit } = distanceMeasure(distance);
  // `ListItem` takes a component here, not an element. A new function on each render would count
  // as a different component and mount the badge anew, so it changes only with the measure or
  // unit.
  const Distance = useCallback(
    () => (
      <Container mr="t1">
        <RoundedDistance measure={measure} unit={unit} />
      </Container>
    ),
    [measure, unit],
  );
  // Parts that are empty are filtered out before joining, so a store without a distance is read as
  // its name and address, with no stray comma between them.
  const spoken = [name, showDistance && distance ? `${measure} ${unit}` : '', address];
  return (
    <ListItem
      raw
      title={name}
      subtitle={address}
      subtitleProps={{ fontWeight: '400' }}
      PrefixComponent={showDistance ? Distance : undefined}
      loading={loading}
      py="t7/2"
      {...(isSelected && selected)}
      testID={`selectUnitListStore_${index + 1}`}
      accessibilityLabel={translate('accessibility.screen.select_store.components.selected_store', {
        id: index + 1,
        name: spoken.filter(Boolean).join(', '),
      })}
      onPress={onPress && (() => onPress(store))}
    />
  );
}
