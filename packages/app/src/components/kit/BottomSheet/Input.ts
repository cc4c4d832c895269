/** A text field for use inside a sheet: the sheet makes room for its keyboard. */
export { BottomSheetTextInput as Input } from '@gorhom/bottom-sheet';
