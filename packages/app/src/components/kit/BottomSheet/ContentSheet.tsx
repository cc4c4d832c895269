import { Sheet, type SheetProps } from './Sheet';

type ContentSheetProps = Omit<SheetProps, 'scrollable' | 'opening'>;

/** A sheet as high as its content, and never higher than the screen. */
export const ContentSheet = (props: ContentSheetProps) => <Sheet {...props} />;

// For use inside a sheet.
export { SheetScrollView as ScrollView } from './scrolling';
export { Input } from './Input';
