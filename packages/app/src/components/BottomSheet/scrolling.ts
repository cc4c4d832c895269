/** For use inside a sheet: a pull at their top moves the sheet. */
export {
  BottomSheetFlatList as SheetList,
  BottomSheetScrollView as SheetScrollView,
} from '@gorhom/bottom-sheet';

/** These scroll for themselves, in a sheet that is as high as its content too. */
export { FlatList, ScrollView } from 'react-native-gesture-handler';
