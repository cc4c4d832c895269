import { useWindowDimensions } from 'react-native';
import { PointChoice } from '~/components/kit/MapView/PointChoice';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { translate } from '~/i18n/translate';
import type { useAddressStep } from '~/screens/Core/Register/useAddressStep';

/** Lets a new customer put the pin exactly on their door. */
export function ConfirmAddressMap({ mapStart, onConfirmPoint }: ReturnType<typeof useAddressStep>) {
  const { showSnackbar, hideSnackbar } = useSnackBar();
  // leaves room for the button below, because a finger on the map moves the map and doesn't scroll the page
  const mapHeight = Math.min(420, Math.max(200, useWindowDimensions().height * 0.8 - 280));
  if (!mapStart) return null;
  return (
    <PointChoice
      mapHeight={mapHeight}
      start={mapStart}
      label="component.web.forms.auth.register.step2.confirm_address_map.button.label"
      onConfirm={(point) => {
        hideSnackbar();
        onConfirmPoint(point);
      }}
      onRefuse={() => showSnackbar(translate('screen.address_map.error_invalid_location'), 'danger')}
    />
  );
}
