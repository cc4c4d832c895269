// Lists have their own module because the first page loads the sheet, but no list.

/** For sheets of fixed heights: pulling the list down at its top moves the sheet. */
export { BottomSheetFlatList as SheetList } from '@gorhom/bottom-sheet';

/** For sheets as high as their content: the list scrolls without moving the sheet. */
export { FlatList } from 'react-native-gesture-handler';
