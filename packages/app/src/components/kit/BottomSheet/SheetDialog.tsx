/*
 * Wraps a sheet's content in a labelled view that receives the screen reader's focus once, after
 * mounting, and passes the reader's escape gesture on to `onDismiss`.
 */
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, View, type ViewProps } from 'react-native';

export type SheetDialogProps = ViewProps & { label?: string; onDismiss: () => void };

/** Moves a screen reader into the sheet when it opens. */
export function SheetDialog({ label, onDismiss, ...props }: SheetDialogProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, []);
  return <View {...props} ref={view} accessibilityLabel={label} onAccessibilityEscape={onDismiss} />;
}
