import type { ErrorLike } from '@apollo/client';
import { useEffect, useMemo, useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import type { Store } from '~/graphql/stores/storeFragment';
import type { Unit } from '~/graphql/stores/unitFragment';
import { useLocation } from '~/hooks/useLocation';
import { translate } from '~/i18n/translate';
import { useOnFocus } from '~/navigation/useOnFocus';
import type { Position } from '~/platform/position';
import { matches } from '~/utils/text';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { nearestFirst, placeOf } from '../StoreItem/places';
import { citiesOf, statesOf } from './groups';
import { openState, stepBack, stepOf, type Choice } from './steps';

interface PlacePickerOptions<Item> {
  /** Which texts speak of the places. */
  texts: 'select_store' | 'select_unit';
  /** What brings them. */
  query: { loading: boolean; error?: ErrorLike; refetch: () => Promise<unknown> };
  stores: readonly Item[];
  /** How many the server knows, also when not all of them can be chosen. */
  total?: number;
  /** Where distances are measured from until the customer's own position is known. */
  startPosition?: Position | null;
}

/** The way from a state to a city to a store, each list with its search. */
export function usePlacePicker<Item extends Store | Unit>({
  texts,
  query: { loading, error, refetch },
  stores,
  total = stores.length,
  startPosition = null,
}: PlacePickerOptions<Item>) {
  const [choice, setChoice] = useState<Choice>({});
  const [search, setSearch] = useState('');
  const { showSnackbar, hideSnackbar } = useSnackBar();
  const [hasNoPosition, setNoPosition] = useState(false);
  const position = useLocation(() => setNoPosition(true)) ?? startPosition;

  // a customer for whom there is nothing to choose doesn't miss the distances
  const isMissed = hasNoPosition && stores.length > 1;
  useOnFocus(() => {
    if (isMissed) showSnackbar(translate(`screen.${texts}.location_error`), 'danger');
    return hideSnackbar; // no other screen misses it
  }, [isMissed]);
  useEffect(() => {
    if (error) showSnackbar(errorMessage(error), 'danger');
  }, [error, showSnackbar]);

  const step = stepOf(total, choice);
  const { state, city } = choice;
  const places = useMemo(() => stores.map(placeOf), [stores]);
  const byDistance = useMemo(() => nearestFirst(stores, position), [stores, position]);
  const groups = step === 'states' ? statesOf(places) : citiesOf(places, state);
  const isFound = matches(search);

  const choose = (next: Choice) => {
    setChoice(next);
    setSearch('');
  };

  return {
    texts,
    step,
    search,
    onSearch: setSearch,
    hasPosition: position !== null,
    groups: groups.filter(isFound),
    // two cities of one name are taken for one
    stores: byDistance.filter(
      ({ store }) => isFound(store) && (city === undefined || placeOf(store).city === city),
    ),
    isLoading: loading && !stores.length,
    hasFailed: Boolean(error),
    tryAgain: () => void refetch().catch(() => {}), // the query's own error tells
    openState: (name: string) => choose(openState(places, name)),
    openCity: (name: string) => choose({ state, city: name }),
    isAtStart: state === undefined,
    /** Answers false at the first list: there the screen is left. */
    stepBack() {
      const before = stepBack(places, choice);
      if (before) choose(before);
      return before !== null;
    },
  };
}

export type PlacePickerState<Item extends Store | Unit> = ReturnType<typeof usePlacePicker<Item>>;
