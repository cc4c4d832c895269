import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';

/** Says that the customer's profile lacks data, and leads to it. */
export const UpdateSheet = ({ onConfirm }: { onConfirm: () => void }) => (
  <>
    <Text fontSize="md" mb="t5">
      screen.auth.update_sheet.description
    </Text>
    <Button testID="updateButton" onPress={onConfirm}>
      screen.auth.update_sheet.confirm
    </Button>
  </>
);
