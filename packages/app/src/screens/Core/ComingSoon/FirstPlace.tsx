/*
 * Chooses a store or a unit without asking the customer, then opens the matching home. The choice
 * is written to a reactive variable before the navigation starts, so that the home finds it there.
 * The three exported components differ only in which half they take and when they may begin;
 * meanwhile they show a spinner.
 */
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator } from 'react-native';
import { cacheHelper } from '../../../client/cacheHelper';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '../../../client/variables';
import { Container } from '../../../components/Container/Container';
import { useApp } from '../../../contexts/app/AppProvider';
import { IAppType } from '../../../contexts/app/appType';
import { GET_ALL_STORES_QUERY } from '../../../graphql/stores/getAllStores';
import { GET_UNITS_QUERY } from '../../../graphql/stores/getUnits';
import { useNavigator } from '../../../hooks/useNavigator';

/**
 * An empty list selects null, and the home opens nevertheless.
 */
async function takeFirstStore() {
  const { data } = await cacheHelper.ssrQuery(GET_ALL_STORES_QUERY);
  selectedStoreIdReactiveVar(data?.stores?.[0]?.id ?? null);
}

async function takeFirstUnit() {
  const { data } = await cacheHelper.ssrQuery(GET_UNITS_QUERY);
  selectedUnitIdReactiveVar(data?.units?.[0]?._id ?? null);
}

/** Until places can be chosen, the first one is taken, and its home opens. */
function useFirstPlace(half: 'shop' | 'club', isReady = true) {
  const { navigate } = useNavigator();
  // An effect event sees the latest `half` and `navigate` without being a dependency of the
  // effect, so a new `navigate` function doesn't take the place and navigate again.
  const take = useEffectEvent(async () => {
    await (half === 'shop' ? takeFirstStore() : takeFirstUnit());
    navigate('tab_menu', { screen: half === 'shop' ? 'tab_home' : 'tab_club_home' });
  });
  // Runs on mount and when `isReady` changes, so a start that has to wait begins as soon as it
  // turns true.
  useEffect(() => {
    if (isReady) void take();
  }, [isReady]);
  return (
    <Container flex={1} alignItems="center" justifyContent="center">
      <ActivityIndicator />
    </Container>
  );
}

export const FirstStore = () => useFirstPlace('shop');
export const FirstUnit = () => useFirstPlace('club');

/**
 * While the app's type is loading, the half works out as "shop", but `isReady` is false and
 * nothing is taken. Once the type is known, `ClubOnly` takes the first unit and other types take
 * the first store.
 */
export function FirstStart() {
  const { appType = IAppType.Loading } = useApp();
  return useFirstPlace(appType === IAppType.ClubOnly ? 'club' : 'shop', appType !== IAppType.Loading);
}
