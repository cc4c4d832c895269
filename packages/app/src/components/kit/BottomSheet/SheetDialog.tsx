import { useEffect, useRef } from 'react';
import { AccessibilityInfo, View, type ViewProps } from 'react-native';

export type SheetDialogProps = ViewProps & { label?: string; onDismiss: () => void };

/** Calls a screen reader in when it opens. */
export function SheetDialog({ label, onDismiss, ...props }: SheetDialogProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, []);
  return <View {...props} ref={view} accessibilityLabel={label} onAccessibilityEscape={onDismiss} />;
}
