/*
 * Asks before a saved card is deleted and leaves both the deletion and the closing to its owner:
 * cancelling calls `onClose`, while confirming calls only `onConfirm`.
 */
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';

const texts = textsIn('screen.checkout.payment_method');

interface SavedCardDeleteProps {
  isOpen: boolean;
  onClose: () => void;
  onConfirm: () => void;
  /**
   * Shows the delete button as loading. The cancel button doesn't depend on it, so the owner must
   * expect `onClose` during a deletion.
   */
  deleting?: boolean;
}

export const SavedCardDeleteBottomSheet = ({
  isOpen,
  onClose,
  onConfirm,
  deleting,
}: SavedCardDeleteProps) => (
  <ContentSheet open={isOpen} onClose={onClose} title={texts('confirm_saved_card_delete_title')}>
    <Text fontSize="md">{texts('confirm_saved_card_delete_message')}</Text>
    <Separator my="t4" />
    <Container flexDirection="row" gap="t2">
      <Button variant="cancel" flex={1} testID="cancel" needsLook onPress={onClose}>
        component.button.cancel
      </Button>
      <Button flex={1} loading={deleting} testID="delete" needsLook onPress={onConfirm}>
        component.button.delete
      </Button>
    </Container>
  </ContentSheet>
);
