import { Sheet, type SheetProps } from '../BottomSheet/Sheet';

type BottomSheetNewProps = Omit<SheetProps, 'scrollable' | 'opening'>;

/** A sheet as high as its content, and never higher than the screen. */
export const BottomSheetNew = (props: BottomSheetNewProps) => <Sheet {...props} />;

// For use inside a sheet.
export { SheetScrollView as ScrollView } from '../BottomSheet/scrolling';
export { Input } from '../BottomSheet/Input';
