/*
 * Wraps the field for the receiver's name and its save button in a sheet. The open state, the form
 * control and the save function come from useReceiverNameSheet, and submitting from the keyboard
 * runs the same save as the button. The stored name is read just to word the title.
 */
import { Button } from '~/components/kit/Button/Button';
import { FieldSheet } from '~/components/kit/FieldSheet/FieldSheet';
import { translate } from '~/i18n/translate';
import { useReceiverNameSheet } from '../ReceiverNameSheetProvider';
import { useScheduleDate } from '../ScheduleDateProvider';

export function ReceiverNameSheet() {
  const { receiverName } = useScheduleDate();
  const { control, showReceiverNameSheet, onCloseReceiverNameSheet, onSaveReceiverName } =
    useReceiverNameSheet();
  // An empty or missing name gives the key add_receiver_name, any other edit_receiver_name.
  const title = `screen.checkout.schedule_date.${receiverName ? 'edit' : 'add'}_receiver_name`;
  return (
    <FieldSheet
      isOpen={showReceiverNameSheet}
      onClose={onCloseReceiverNameSheet}
      title={title}
      control={control}
      name="receiverName"
      placeholder={translate('screen.checkout.schedule_date.receiver_name_placeholder')}
      accessibilityLabel={title}
      testID="receiverNameInput"
      autoCapitalize="words"
      onSubmitEditing={() => void onSaveReceiverName()}
    >
      <Button testID="save" onPress={() => void onSaveReceiverName()}>
        screen.checkout.schedule_date.receiver_name_button
      </Button>
    </FieldSheet>
  );
}
