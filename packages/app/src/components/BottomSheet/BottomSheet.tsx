import { BottomSheetFlatList, BottomSheetScrollView, BottomSheetTextInput } from '@gorhom/bottom-sheet';
import { Sheet, type SheetProps } from './Sheet';

type BottomSheetProps = Omit<SheetProps, 'containerPx' | 'onHeaderLayout' | 'skipKeyboardClose'>;

const restingHeights = ['50%', '80%'];

/** A sheet of fixed heights, whatever its content. */
export const BottomSheet = ({ snapPoints = restingHeights, ...props }: BottomSheetProps) => (
  <Sheet {...props} snapPoints={snapPoints} />
);

// For use inside a sheet: they scroll and take the keyboard together with it.
export { BottomSheetTextInput as Input, BottomSheetFlatList as List, BottomSheetScrollView as ScrollView };
