import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { FlatList } from 'react-native-gesture-handler';
import { Sheet, type SheetProps } from '../BottomSheet/Sheet';

type BottomSheetNewProps = Omit<SheetProps, 'scrollable' | 'opening'>;

/** A sheet as high as its content, and never higher than the screen. */
export const BottomSheetNew = (props: BottomSheetNewProps) => <Sheet {...props} />;

// For use inside a sheet.
export { FlatList as List, BottomSheetScrollView as ScrollView };
export { Input } from '../BottomSheet/Input';
