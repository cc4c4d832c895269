/*
 * Draws a sheet with one text field and a save button. The hook owns the form, its validation and
 * the saving; this component hands the form's `control` to the field and `save` to the button.
 */
import { Button } from '~/components/kit/Button/Button';
import { FieldSheet } from '~/components/kit/FieldSheet/FieldSheet';
import { useRemarkSheet, type RemarkSheetProps } from './useRemarkSheet';

/** A sheet where the customer writes a remark for the shop. */
export function RemarkSheet(props: RemarkSheetProps) {
  // The field below is named `value` because that is the key in `remarkSchema`.
  const { title, control, isSaving, save } = useRemarkSheet(props);
  return (
    <FieldSheet
      isOpen={props.isOpen}
      onClose={props.onClose}
      title={title}
      control={control}
      name="value"
      placeholder={props.placeholder}
      accessibilityLabel={title}
      testID="remarkInput"
      multiline
      height={70}
      longest={props.longest}
      focusOnEnter={props.focusInputOnEnter}
      submitBehavior="blurAndSubmit"
    >
      <Button testID="save_remark" loading={isSaving} onPress={save}>
        component.button.save
      </Button>
    </FieldSheet>
  );
}
