/*
 * Puts the address fields, the save button, the map and the sheet for an unserved address on one
 * screen. All state and actions come from useAddressEdit; the components here only pass them on. A
 * press on save leads either to the map, whose confirmation completes the save, or directly to the
 * result.
 */
import { useLayoutEffect } from 'react';
import { AddressFields } from '~/components/address/AddressForm/AddressFields';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { MapView } from '~/components/kit/MapView/MapView';
import { Screen } from '~/components/frame/Screen/Screen';
import { useDepartures } from '~/contexts/session/useDepartures';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { translate } from '~/i18n/translate';
import { useTheme } from '~/theme/ThemeContext';
import { useAddressEdit } from './useAddressEdit';
import { NoStoresSheet } from './NoStoresSheet';

/** Creates or edits an address. A customer who still needs a store then chooses one that delivers there. */
export const AddressEditScreen = () => <AddressEdit key={useDepartures()} />;

/**
 * The screen gives this component a key from useDepartures. When that value changes, React mounts
 * it anew, and the form, the map and the memory of earlier saves start over.
 */
function AddressEdit() {
  const { addressForm, onSubmit, coordinates, handleConfirmCoords, ...edit } = useAddressEdit();
  const { showAddressMap, setShowAddressMap } = edit;
  useHeader();
  return (
    <Screen
      backgroundColor="white"
      Footer={
        <MapView
          coords={coordinates}
          isOpen={showAddressMap}
          onClose={() => setShowAddressMap(false)}
          onConfirm={handleConfirmCoords}
        />
      }
    >
      <AddressFields form={addressForm} />
      <Button
        size="lg"
        mt="t5"
        testID="save"
        loading={addressForm.isSubmitting}
        disabled={!addressForm.isValid}
        onPress={onSubmit}
      >
        screen.address_form.save
      </Button>
      <NoStoresSheet {...edit} />
    </Screen>
  );
}

/** If the settings have opened the screen, its header looks like theirs. */
function useHeader() {
  const { back, params } = useNavigator<'address_form'>();
  const isSetting = params?.origin === 'configuration';
  const navigation = useNavigation();
  const { colors, fontWeights } = useTheme();
  const { backgroundColor, color } = colors.client.primary;

  // The back button is black, except in the settings' look, where it takes the client's colour;
  // both values are listed so that a change of either updates it.
  useGoBack(back, { backButtonColor: isSetting ? color : 'black', dependencies: [isSetting, color] });

  // A layout effect runs before the screen is painted, so the header doesn't first flash in its
  // default look.
  useLayoutEffect(() => {
    if (!isSetting) return;
    navigation.setOptions({
      headerTitle: translate('screen.address_form.edit_title'),
      headerStyle: { backgroundColor },
      headerTintColor: color,
      headerTitleStyle: { ...fontWeights['400'], color },
    });
  }, [navigation, isSetting, backgroundColor, color, fontWeights]);
}
