/*
 * Lays out the scanner and connects its parts to useBarcodeScanner, which holds the open sheet,
 * the form and the lookup. Codes go from the camera to onScan and typed ones from the sheet to
 * onSubmit; isLookingUp comes back to the frame. At most one of the two sheets is open, as both
 * compare their name with the same openSheet.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/kit/Button/Button';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { Screen } from '~/components/frame/Screen/Screen';
import { useNavigation } from '~/navigation/library';
import { BarcodeCamera } from '~/platform/barcodeCamera/BarcodeCamera';
import { space } from '~/theme/tokens';
import { BarcodeSheet } from './components/BarcodeSheet';
import { InfoSheet } from './components/InfoSheet';
import { ScanFrame } from './components/ScanFrame';
import { useBarcodeScanner } from './useBarcodeScanner';

/** Reads the barcode of a package and opens the product. */
export function BarcodeScanner() {
  const { openSheet, open, close, isLookingUp, onScan, control, onSubmit } = useBarcodeScanner();
  const navigation = useNavigation();
  // A layout effect adds the header button before the screen is painted. Its handler uses open,
  // which is therefore a dependency.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <IconButton
          iconName="circle-info"
          iconColor="client.primary.color"
          accessibilityLabel="screen.barcode_scanner.info_title"
          testID="info"
          onPress={() => open('info')}
        />
      ),
    });
  }, [navigation, open]);

  // The frame and the button lie over the camera's picture, in the order in which they are
  // written. The sheets are outside Screen, beside it.
  return (
    <>
      <Screen
        noScroll
        noScrollContentPadding="t0"
        wrapSafeArea={false}
        bgStatusBar="client.primary.backgroundColor"
      >
        <View style={styles.picture}>
          <BarcodeCamera onRead={onScan} />
          <ScanFrame isLookingUp={isLookingUp} />
          <Button testID="manualType" style={styles.button} onPress={() => open('code')}>
            screen.barcode_scanner.manual_type
          </Button>
        </View>
      </Screen>
      <BarcodeSheet
        control={control}
        isOpen={openSheet === 'code'}
        onClose={() => close('code')}
        onSubmit={() => void onSubmit()}
      />
      <InfoSheet isOpen={openSheet === 'info'} onClose={() => close('info')} />
    </>
  );
}

/**
 * The black background shows wherever the camera draws nothing.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, backgroundColor: 'black' },
  button: { position: 'absolute', bottom: space.t4 + space.t5, left: space.t5, right: space.t5 },
});
