/*
 * Asks for the camera on a press and then either opens the scanner's screen or shows a sheet about
 * the refusal. From that sheet the customer can also go to the same screen to type the code. The
 * only state is whether the sheet is open.
 */
import { useState } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { useIsShown } from '~/hooks/useIsShown';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { askForCamera } from '~/platform/barcodeCamera/permission';
import { FieldButton } from '../FieldButton/FieldButton';
import { PermissionSheet } from '../PermissionSheet/PermissionSheet';

interface BarcodeButtonProps {
  onOpen?: () => void;
  /** Runs once the sheet about a refused camera has closed. */
  onClosed?: () => void;
}

/** Opens the screen that reads a barcode, once the customer allows the camera. */
export function BarcodeButton({ onOpen, onClosed }: BarcodeButtonProps) {
  const { navigate } = useNavigator();
  const isShown = useIsShown();
  const [isRefused, setRefused] = useState(false);

  const onBarcodePress = async () => {
    // Runs at each press, before the answer about the camera is known.
    onOpen?.();
    const isAllowed = await askForCamera();
    // The customer may have left this screen while the question was open. `isShown` is a function
    // so that it can be asked now, after the wait; without this check a late answer would navigate
    // away from wherever they are.
    if (!isShown()) return;
    if (isAllowed) navigate('barcode_scanner');
    else setRefused(true);
  };
  // Closes the sheet before leaving, so it isn't still open when the customer comes back.
  const typeCode = () => {
    setRefused(false);
    navigate('barcode_scanner', { typed: true });
  };
  return (
    <>
      <FieldButton
        icon="barcode"
        accessibilityLabel="accessibility.component.search_bar.barcode"
        testID="barcodeScanner"
        onPress={() => void onBarcodePress()}
      />
      <PermissionSheet
        isOpen={isRefused}
        title="screen.barcode_scanner.inactive_camera"
        message={translate('screen.barcode_scanner.inactive_camera_message')}
        activateLabel="component.button.active"
        name="camera"
        onClose={() => setRefused(false)}
        onClosed={onClosed}
      >
        <Button outline variant="cancel" mb="t3" testID="manualType" onPress={typeCode}>
          screen.barcode_scanner.manual_type
        </Button>
      </PermissionSheet>
    </>
  );
}
