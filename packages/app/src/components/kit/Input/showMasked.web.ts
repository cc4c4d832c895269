import type { TextInput } from 'react-native';
import { caretAfterMask } from './caretAfterMask';

/**
 * A browser sends the caret to the end when a field's text is replaced. So the masked text is written here,
 * with the caret in its place, and React finds nothing left to replace.
 */
export function showMasked(field: TextInput | null, masked: string): void {
  const element = field as unknown as HTMLInputElement | null;
  const caret = element?.selectionStart; // null in a field of type "email"
  if (!element || typeof caret !== 'number' || element.value === masked) return;

  const after = caretAfterMask(element.value, caret, masked);
  element.value = masked;
  element.setSelectionRange(after, after);
}
