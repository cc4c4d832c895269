/** For use inside a sheet: a pull at its top moves the sheet. */
export { BottomSheetScrollView as SheetScrollView } from '@gorhom/bottom-sheet';

/** Scrolls for itself, in a sheet that is as high as its content too. */
export { ScrollView } from 'react-native-gesture-handler';
