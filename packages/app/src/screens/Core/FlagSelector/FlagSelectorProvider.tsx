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
import { useNavigator } from '~/navigation/useNavigator';
import { useOnFocus } from '~/navigation/useOnFocus';
import { onBackKey } from '~/platform/backKey';
import { clearUnit, firstUnitStep } from './unitSteps';

interface SelectStoreParams {
  /** Whether the unit last chosen under a flag is taken without a question. */
  autoSelectStore: boolean;
  /** Whether the choice may be swiped away. */
  gestureEnabled: boolean;
}

const offered = (units: Unit[] | null | undefined) => units?.filter(({ mobile }) => mobile) ?? [];

function useFlagSelectorValue() {
  const navigation = useNavigation();
  const { navigate, params } = useNavigator<SelectStoreParams>();
  const position = useLocation();
  const { tryOn, keep } = useFlagLook();

  const flagsQuery = useRetailerFlagsQuery();
  const unitsQuery = useGetUnitsQuery();
  const [unitsOfFlag, setUnitsOfFlag] = useState<Unit[]>();
  const allUnits = useMemo(() => offered(unitsQuery.data?.units), [unitsQuery.data]);

  const canLeave = navigation.canGoBack();
  const onBack = () => navigation.goBack();

  useOnFocus(() => {
    navigation.setOptions({ gestureEnabled: params?.gestureEnabled ?? false });
    // without a screen beneath, the phone's key leaves the app
    const giveKeyBack = canLeave ? onBackKey(onBack) : undefined;
    return () => {
      giveKeyBack?.();
      navigation.setOptions({ gestureEnabled: false });
    };
  }, [params?.gestureEnabled, canLeave]);

  function openClub(unitId: string) {
    keep();
    selectedUnitIdReactiveVar(unitId);
    navigate('tab_menu', { screen: 'tab_club_home' });
  }

  return {
    units: unitsOfFlag ?? allUnits,
    flags: flagsQuery.data?.retailerFlags ?? [],
    position,
    isLoading: flagsQuery.loading || unitsQuery.loading,
    hasFailed: Boolean(flagsQuery.error ?? unitsQuery.error),
    tryAgain() {
      // the screen shows what fails again
      for (const { refetch } of [flagsQuery, unitsQuery]) refetch().catch(() => {});
    },
    canLeave,
    onBack,
    tryOnFlag: tryOn,

    /** Answers the step that comes next; none where the unit is clear, whose club then opens. */
    async onSelectFlag(flagId: string) {
      selectedFlagIdReactiveVar(flagId);
      const { data } = await cacheHelper.ssrQuery(GET_UNITS_QUERY, { variables: { retailerFlagId: flagId } });
      if (!navigation.isFocused()) return undefined;
      const units = offered(data?.units);
      setUnitsOfFlag(units);

      const remembered = {
        flagId,
        storeByFlag: storeByFlagReactiveVar(),
        selectedUnitId: selectedUnitIdReactiveVar(),
      };
      const unit = clearUnit(units, (params?.autoSelectStore ?? true) ? remembered : undefined);
      if (unit) return openClub(unit._id);
      navigation.setOptions({ gestureEnabled: false });
      return firstUnitStep(units, position !== null);
    },

    onSelectUnit({ _id }: Unit) {
      const flagId = selectedFlagIdReactiveVar();
      if (flagId) storeByFlagReactiveVar({ ...storeByFlagReactiveVar(), [flagId]: _id });
      openClub(_id);
    },
  };
}

const FlagSelectorContext = createContext({} as ReturnType<typeof useFlagSelectorValue>);

export const useFlagSelector = () => useContext(FlagSelectorContext);

/** What the steps of the choice share: the flags, the units of the one that was chosen, and where it leads. */
export const FlagSelectorProvider = ({ children }: PropsWithChildren) => (
  <FlagSelectorContext value={useFlagSelectorValue()}>{children}</FlagSelectorContext>
);
