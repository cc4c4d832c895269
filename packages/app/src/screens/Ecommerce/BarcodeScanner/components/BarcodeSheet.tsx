/*
 * Wraps a single form field and a search button in a sheet. The text lives in the caller's form,
 * reached through control, so the caller reads and resets it; the sheet only reports that it was
 * submitted or closed.
 */
import type { Control } from 'react-hook-form';
import { Button } from '~/components/kit/Button/Button';
import { FieldSheet } from '~/components/kit/FieldSheet/FieldSheet';
import { Text } from '~/components/kit/Text/Text';

interface BarcodeSheetProps {
  /**
   * The key has to match the field's name, currentSearch.
   */
  control: Control<{ currentSearch: string }>;
  isOpen: boolean;
  onClose: () => void;
  /**
   * Called by the keyboard's submit key as well as by the button.
   */
  onSubmit: () => void;
}

/** A sheet to type a code that the camera can't read. */
export const BarcodeSheet = ({ control, isOpen, onClose, onSubmit }: BarcodeSheetProps) => (
  <FieldSheet
    isOpen={isOpen}
    onClose={onClose}
    title="screen.barcode_scanner.manual_type_title"
    before={
      <Text fontWeight="600" mb="t2">
        screen.barcode_scanner.manual_type
      </Text>
    }
    control={control}
    name="currentSearch"
    mask="NO_SPECIAL_CHARACTERS"
    keyboardType="number-pad"
    accessibilityLabel="accessibility.screen.barcode_scanner.manual_barcode.input"
    testID="searchManualBarcodeInput"
    onSubmitEditing={onSubmit}
  >
    <Button testID="searchManualBarcodeButton" onPress={onSubmit}>
      screen.barcode_scanner.search_product
    </Button>
  </FieldSheet>
);
