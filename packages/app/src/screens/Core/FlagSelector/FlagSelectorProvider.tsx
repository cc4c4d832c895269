/*
 * Holds the data and actions that the steps share. The units of the general query apply until
 * `onSelectFlag` has loaded those of one flag. The choice itself lives in reactive variables: the
 * flag is stored on continue, the unit when it is tapped or selected automatically, and both ways
 * to a unit end in `openClub`.
 */
import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';
import { cacheHelper } from '~/client/cacheHelper';
import {
  selectedFlagIdReactiveVar,
  selectedUnitIdReactiveVar,
  storeByFlagReactiveVar,
} from '~/client/variables';
import { useRetailerFlagsQuery } from '~/graphql/config/retailerFlags';
import { GET_UNITS_QUERY, useGetUnitsQuery } from '~/graphql/stores/getUnits';
import type { Unit } from '~/graphql/stores/unitFragment';
import { useFlagLook } from '~/contexts/selection/useFlagLook';
import { useLocation } from '~/hooks/useLocation';
import { useNavigation } from '~/navigation/library';
import { isOn } from '~/navigation/routeParams';
import { useNavigator } from '~/navigation/useNavigator';
import { useOnFocus } from '~/navigation/useOnFocus';
import { onBackKey } from '~/platform/backKey';
import { autoSelectedUnit, firstUnitStep } from './unitSteps';

/** The units that the app shows. */
const shownUnits = (units: Unit[] | null | undefined) => units?.filter(({ mobile }) => mobile) ?? [];

function useFlagSelectorValue() {
  const navigation = useNavigation();
  const { navigate, params } = useNavigator<'select_store_new'>();
  const position = useLocation();
  const { preview, keep } = useFlagLook();

  const flagsQuery = useRetailerFlagsQuery();
  const unitsQuery = useGetUnitsQuery();
  const [unitsOfFlag, setUnitsOfFlag] = useState<Unit[]>();
  // Memoised because the filter builds a new array on each call; the steps get the same one until
  // the data changes.
  const allUnits = useMemo(() => shownUnits(unitsQuery.data?.units), [unitsQuery.data]);

  const canLeave = navigation.canGoBack();
  const onBack = () => navigation.goBack();

  // The cleanup must release the back key, or this handler would go on catching it while another
  // screen is in front.
  useOnFocus(() => {
    navigation.setOptions({ gestureEnabled: isOn(params?.gestureEnabled) });
    // with no screen to go back to, the phone's back key leaves the app
    const releaseBackKey = canLeave ? onBackKey(onBack) : undefined;
    return () => {
      releaseBackKey?.();
      navigation.setOptions({ gestureEnabled: false });
    };
  }, [params?.gestureEnabled, canLeave]);

  // `keep` has to come before the navigation: a customer who leaves without it gets the earlier
  // flag back.
  function openClub(unitId: string) {
    keep();
    selectedUnitIdReactiveVar(unitId);
    navigate('tab_menu', { screen: 'tab_club_home' });
  }

  // The fallback applies only before a flag is chosen. A flag with no shown units gives an empty
  // array, which `??` keeps, so the units of other flags don't come back.
  return {
    units: unitsOfFlag ?? allUnits,
    flags: flagsQuery.data?.retailerFlags ?? [],
    position,
    isLoading: flagsQuery.loading || unitsQuery.loading,
    hasFailed: Boolean(flagsQuery.error ?? unitsQuery.error),
    // Asks for both again, even if only one failed. The empty catch prevents unhandled rejections.
    tryAgain() {
      // the screen shows another failure
      for (const { refetch } of [flagsQuery, unitsQuery]) refetch().catch(() => {});
    },
    canLeave,
    onBack,
    previewFlag: preview,

    /** Returns the next step. If no question is left, opens the club and returns nothing. */
    async onSelectFlag(flagId: string) {
      selectedFlagIdReactiveVar(flagId);
      const { data } = await cacheHelper.ssrQuery(GET_UNITS_QUERY, { variables: { retailerFlagId: flagId } });
      // The customer may have left while the units loaded. Without this check the late answer
      // would select a unit and navigate from a screen they have closed.
      if (!navigation.isFocused()) return undefined;
      const units = shownUnits(data?.units);
      // Set before the step is returned, so the screen pushed next works with the units of this
      // flag.
      setUnitsOfFlag(units);

      const remembered = {
        flagId,
        storeByFlag: storeByFlagReactiveVar(),
        selectedUnitId: selectedUnitIdReactiveVar(),
      };
      // A missing `autoSelectStore` counts as on. When it is off, the remembered units are
      // withheld and can't answer the question for the customer.
      const unit = autoSelectedUnit(units, isOn(params?.autoSelectStore ?? true) ? remembered : undefined);
      if (unit) return openClub(unit._id);
      navigation.setOptions({ gestureEnabled: false });
      return firstUnitStep(units, position !== null);
    },

    onSelectUnit({ _id }: Unit) {
      const flagId = selectedFlagIdReactiveVar();
      // Builds a new map and leaves the other flags alone: { hiper: 'a' } becomes { hiper: 'a',
      // bairro: 'b' } when unit 'b' is chosen for 'bairro'. With no flag selected there is no key
      // to store under, and only the unit is set.
      if (flagId) storeByFlagReactiveVar({ ...storeByFlagReactiveVar(), [flagId]: _id });
      openClub(_id);
    },
  };
}

/**
 * The empty object merely satisfies the type. Outside the provider each member would be undefined.
 */
const FlagSelectorContext = createContext({} as ReturnType<typeof useFlagSelectorValue>);

export const useFlagSelector = () => useContext(FlagSelectorContext);

/** Shares the flags, the units of the chosen flag and their selection with all steps. */
export const FlagSelectorProvider = ({ children }: PropsWithChildren) => (
  <FlagSelectorContext value={useFlagSelectorValue()}>{children}</FlagSelectorContext>
);
