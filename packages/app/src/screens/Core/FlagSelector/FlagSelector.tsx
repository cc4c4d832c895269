/*
 * Puts a nested stack of steps inside the provider and decides where it starts. Until the flags
 * and units have loaded, a header with a spinner or a retry view takes its place, so the stack
 * mounts with the data that its initial route depends on. It opens with the flags if there are
 * any, otherwise with the first step towards a unit.
 */
import { BackButton } from '~/components/kit/BackButton/BackButton';
import { Container } from '~/components/kit/Container/Container';
import { CustomNavbarImageTitle } from '~/components/frame/CustomNavbarImageTitle/CustomNavbarImageTitle';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { LoadFailure } from '~/components/store/PlacePicker/LoadFailure';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { translate } from '~/i18n/translate';
import { alignedHeader } from '~/theme/alignedHeader';
import { useHeaderColors } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { Header, createNativeStackNavigator } from '~/navigation/navigators';
import { CityScreen } from './CityScreen';
import { FlagScreen } from './FlagScreen';
import { FlagSelectorProvider, useFlagSelector } from './FlagSelectorProvider';
import { StateScreen } from './StateScreen';
import { StoresScreen } from './StoresScreen';
import { firstUnitStep, type UnitSteps } from './unitSteps';

/**
 * Lets a club customer choose a retailer flag and one of its units. Each step is a screen of its own, because their
 * order varies: with a known position the nearest units come first, and the states can follow. `PlacePicker` always
 * leads from the state to the store, on one screen.
 */
export const FlagSelector = () => (
  <FlagSelectorProvider>
    <SelectStoreStack />
  </FlagSelectorProvider>
);

const Stack = createNativeStackNavigator<UnitSteps>();

function SelectStoreStack() {
  const { flags, units, position, isLoading, hasFailed, tryAgain, canLeave, onBack } = useFlagSelector();
  const { fontSizes, fontWeights } = useTheme();
  const header = useHeaderColors();
  // Shared by the loading view and the stack, so the header keeps its look when one replaces the
  // other.
  const headerLook = {
    ...alignedHeader,
    headerStyle: { backgroundColor: header.backgroundColor },
    headerTintColor: header.color,
    headerTitle: () => <CustomNavbarImageTitle />,
  };
  // With no screen below, `onBack` would have nowhere to go, so no button is shown.
  const close = canLeave ? (
    <IconButton
      iconName="chevron-down"
      iconSize="2xl"
      iconColor={header.color}
      accessibilityLabel="component.button.close"
      onPress={onBack}
    />
  ) : null;

  // Loading is tested first: if one query has failed while the other still runs, the spinner shows
  // and the retry view has to wait.
  if (isLoading || hasFailed) {
    return (
      <Container flex={1} bg="white">
        <Header {...headerLook} title="" headerLeft={() => close} />
        {isLoading ? <Spinner style={{ flex: 1 }} /> : <LoadFailure onTryAgain={tryAgain} />}
      </Container>
    );
  }
  // The initial route counts only when the stack mounts. When a chosen flag later changes `units`,
  // the stack stays where it is, and the flag screen pushes the next step itself.
  return (
    <Stack.Navigator
      initialRouteName={flags.length ? 'store_selection_flags' : firstUnitStep(units, position !== null)}
      screenOptions={({ navigation, route }) => ({
        ...headerLook,
        headerTitleStyle: { ...fontWeights['600'], fontSize: fontSizes.lg },
        headerBackVisible: false,
        // The first route is recognised by its key, because a name can occur twice. If the stack
        // starts with the stores and goes on through states and cities to the stores again, both
        // store routes share a name, but only the first gets the close button.
        headerLeft: () => {
          const isFirst = navigation.getState().routes[0].key === route.key;
          return isFirst ? close : <BackButton tintColor={header.color} />;
        },
      })}
    >
      <Stack.Screen
        name="store_selection_flags"
        component={FlagScreen}
        options={{ headerTitle: translate('screen.select_unit.title_flag') }}
      />
      <Stack.Screen name="store_selection_states" component={StateScreen} />
      <Stack.Screen name="store_selection_cities" component={CityScreen} />
      <Stack.Screen name="store_selection_stores" component={StoresScreen} />
    </Stack.Navigator>
  );
}
