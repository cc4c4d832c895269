import { View, type ViewProps } from 'react-native';

export type SheetDialogProps = ViewProps & { label?: string; onDismiss: () => void };

/** What a screen reader may reach while the sheet is open. */
export const SheetDialog = ({ label, onDismiss, ...props }: SheetDialogProps) => (
  <View {...props} accessibilityViewIsModal accessibilityLabel={label} onAccessibilityEscape={onDismiss} />
);
