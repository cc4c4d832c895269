import { BottomSheetFlatList, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Sheet, type SheetProps } from './Sheet';

type BottomSheetProps = Omit<SheetProps, 'containerPx' | 'onHeaderLayout' | 'skipKeyboardClose'>;

const restingHeights = ['50%', '80%'];

/** A sheet of fixed heights, whatever its content. */
export const BottomSheet = ({ snapPoints = restingHeights, ...props }: BottomSheetProps) => (
  <Sheet {...props} snapPoints={snapPoints} />
);

// For use inside a sheet: a pull at their top moves the sheet.
export { BottomSheetFlatList as List, BottomSheetScrollView as ScrollView };
export { Input } from './Input';
