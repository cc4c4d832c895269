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
  /** The group of texts to show. */
  texts: 'select_store' | 'select_unit';
  /** The query that loads the stores. */
  query: { loading: boolean; error?: ErrorLike; refetch: () => Promise<unknown> };
  stores: readonly Item[];
  /** How many stores the server knows, including those that can't be chosen. */
  total?: number;
  /** Where distances are measured from until the customer's own position is known. */
  startPosition?: Position | null;
}

/** The state of a `PlacePicker`: what the customer has chosen and searched, and the list that follows from it. */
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

  // without stores to choose from, nobody needs their distances
  const isPositionMissed = hasNoPosition && stores.length > 1;
  useOnFocus(() => {
    if (isPositionMissed) showSnackbar(translate(`screen.${texts}.location_error`), 'danger');
    return hideSnackbar; // other screens don't need the position
  }, [isPositionMissed]);
  useEffect(() => {
    if (error) showSnackbar(errorMessage(error), 'danger');
  }, [error, showSnackbar]);

  const step = stepOf(total, choice);
  const { state, city } = choice;
  const places = useMemo(() => stores.map(placeOf), [stores]);
  const byDistance = useMemo(() => nearestFirst(stores, position), [stores, position]);
  const groups = step === 'states' ? statesOf(places) : citiesOf(places, state);
  const matchesSearch = matches(search);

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
    groups: groups.filter(matchesSearch),
    // two cities with the same name count as one
    stores: byDistance.filter(
      ({ store }) => matchesSearch(store) && (city === undefined || placeOf(store).city === city),
    ),
    isLoading: loading && !stores.length,
    hasFailed: Boolean(error),
    tryAgain() {
      hideSnackbar();
      refetch().catch(() => {}); // the query's `error` reports the failure
    },
    openState: (name: string) => choose(openState(places, name)),
    openCity: (name: string) => choose({ state, city: name }),
    isAtStart: state === undefined,
    /** Returns false at the first list: then the caller leaves the screen. */
    stepBack() {
      const before = stepBack(places, choice);
      if (before) choose(before);
      return before !== null;
    },
  };
}

export type PlacePickerState<Item extends Store | Unit> = ReturnType<typeof usePlacePicker<Item>>;
