/*
 * Draws the screen for the state that `usePlacePicker` returns and passes presses and search text
 * back to it, keeping no state of its own. A failure replaces the whole content, search field
 * included. Otherwise the field stays on top while the part below changes from a shimmer to groups
 * or stores, depending on `step`. `GroupList` and `StoreList` both adapt their rows to
 * `PlaceRows`.
 */
import type { ReactNode } from 'react';
import type { Store } from '~/graphql/stores/storeFragment';
import type { Unit } from '~/graphql/stores/unitFragment';
import { Container } from '~/components/kit/Container/Container';
import { Screen } from '~/components/frame/Screen/Screen';
import { SearchInput } from '~/components/kit/SearchInput/SearchInput';
import { ShimmerList } from '~/components/kit/ShimmerList/ShimmerList';
import { column } from '~/theme/column';
import { placeOf } from '../StoreItem/places';
import { StoreItem } from '../StoreItem/StoreItem';
import { StateOrCityRow } from './StateOrCityRow';
import { LoadFailure } from './LoadFailure';
import { PlaceRows } from './PlaceRows';
import type { PlacePickerState } from './usePlacePicker';

type PlacePickerProps<Item extends Store | Unit> = {
  picker: PlacePickerState<Item>;
  /**
   * Receives the whole store or unit, not its id.
   */
  onChoose: (store: Item) => void;
  /** The id of the chosen store while its home is still being opened. */
  openingId?: string;
  /** Says why there is no store, in place of the usual text. */
  emptyMessage?: string;
  /** Shown below that text, for example a button that leads on. */
  afterEmpty?: ReactNode;
  searchTestID?: string;
};

/**
 * Endings of the text keys for each step: the cities of `select_unit` get the title
 * `screen.select_unit.title_city`, while the stores get the plain `screen.select_unit.title`.
 */
const endings = { states: '_state', cities: '_city', stores: '' };

/** A screen that leads from a state to a city to a store. */
export function PlacePicker<Item extends Store | Unit>({
  picker,
  searchTestID,
  ...lists
}: PlacePickerProps<Item>) {
  const { texts, step } = picker;
  return (
    <Screen
      title={`screen.${texts}.title${endings[step]}`}
      noScroll
      backgroundColor="white"
      bgStatusBar="white"
    >
      {picker.hasFailed ? (
        <LoadFailure onTryAgain={picker.tryAgain} />
      ) : (
        <>
          <SearchInput
            value={picker.search}
            onChangeText={picker.onSearch}
            ContainerProps={column}
            placeholder={`screen.${texts}.search_placeholder${endings[step]}`}
            accessibilityLabel={`accessibility.screen.${texts}.components.search`}
            testID={searchTestID}
          />
          {picker.isLoading ? (
            <Container pt="t5">
              <ShimmerList />
            </Container>
          ) : step === 'stores' ? (
            <StoreList picker={picker} {...lists} />
          ) : (
            <GroupList key={step} picker={picker} kind={step === 'states' ? 'state' : 'city'} />
          )}
        </>
      )}
    </Screen>
  );
}

/**
 * Serves both states and cities. The caller gives it the step as `key`, so going from states to
 * cities mounts a new list, which doesn't keep the scroll position of the old one. Names can serve
 * as row keys because each group has a different name.
 */
const GroupList = <Item extends Store | Unit>({
  picker: { texts, groups, openState, openCity },
  kind,
}: {
  picker: PlacePickerState<Item>;
  kind: 'state' | 'city';
}) => (
  <PlaceRows
    rows={groups}
    keyOf={({ name }) => name}
    emptyMessage={`screen.${texts}.empty_${kind}`}
    renderRow={(group, index) => (
      <StateOrCityRow
        group={group}
        kind={kind}
        texts={texts}
        index={index}
        onPress={kind === 'state' ? openState : openCity}
      />
    )}
  />
);

/**
 * `emptyMessage` and `afterEmpty` explain why there are no stores at all, so they apply only while
 * the search is empty. Once the customer has typed something, an empty list may just mean that
 * nothing matches, and the usual text shows without the extra content.
 */
const StoreList = <Item extends Store | Unit>({
  picker: { texts, stores, search, hasPosition },
  onChoose,
  openingId,
  emptyMessage,
  afterEmpty,
}: Omit<PlacePickerProps<Item>, 'searchTestID'>) => (
  <PlaceRows
    rows={stores}
    keyOf={({ store }) => placeOf(store).id}
    emptyMessage={(!search && emptyMessage) || `screen.${texts}.empty`}
    afterEmpty={search ? undefined : afterEmpty}
    renderRow={(entry, index) => (
      <StoreItem
        storeWithDistance={entry}
        showDistance={hasPosition}
        index={index}
        loading={openingId === placeOf(entry.store).id}
        onPress={onChoose}
      />
    )}
  />
);
