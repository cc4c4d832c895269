// apart from the sheet: it is there from the first page on, and lists come later

/** For use inside a sheet of fixed heights: a pull at its top moves the sheet. */
export { BottomSheetFlatList as SheetList } from '@gorhom/bottom-sheet';

/** Scrolls for itself, in a sheet that is as high as its content. */
export { FlatList } from 'react-native-gesture-handler';
