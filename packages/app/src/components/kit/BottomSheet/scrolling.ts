/** Scrolls a sheet's content; pulling it down at its top moves the sheet. */
export { BottomSheetScrollView as SheetScrollView } from '@gorhom/bottom-sheet';

/** Scrolls inside a sheet without moving the sheet. */
export { ScrollView } from 'react-native-gesture-handler';
