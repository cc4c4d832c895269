/*
 * Shows a fixed explanation in a sheet. It has no state: the caller decides whether it is open.
 */
import { Button } from '~/components/kit/Button/Button';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Text } from '~/components/kit/Text/Text';

interface InfoSheetProps {
  isOpen: boolean;
  /**
   * Called by the button and by the sheet itself; the sheet stays open until the caller changes
   * isOpen.
   */
  onClose: () => void;
}

/** Explains how the scanner works. */
export const InfoSheet = ({ isOpen, onClose }: InfoSheetProps) => (
  <ContentSheet open={isOpen} onClose={onClose} title="screen.barcode_scanner.title">
    <Text role="heading" fontSize="lg" fontWeight="600" mb="t2">
      screen.barcode_scanner.info_title
    </Text>
    <Text fontSize="md" mb="t6">
      screen.barcode_scanner.info_description
    </Text>
    <Button testID="gotIt" onPress={onClose}>
      component.button.gotIt
    </Button>
  </ContentSheet>
);
