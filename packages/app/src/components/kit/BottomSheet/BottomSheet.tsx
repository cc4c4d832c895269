/*
 * Presets the general sheet with two resting heights, half and four fifths, unless the caller
 * gives others.
 */
import { Sheet, type SheetProps } from './Sheet';

type BottomSheetProps = Omit<SheetProps, 'containerPx' | 'onHeaderLayout' | 'skipKeyboardClose'>;

/**
 * A constant, so the sheet receives the same array on each render.
 */
const restingHeights = ['50%', '80%'];

/** A sheet of fixed heights, whatever its content. */
export const BottomSheet = ({ snapPoints = restingHeights, ...props }: BottomSheetProps) => (
  <Sheet {...props} snapPoints={snapPoints} />
);

export { SheetScrollView as ScrollView } from './scrolling';
export { Input } from './Input';
