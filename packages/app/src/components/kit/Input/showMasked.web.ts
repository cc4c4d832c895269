import type { TextInput } from 'react-native';
import { caretAfterMask } from './caretAfterMask';

/**
 * A browser moves the caret to the end when React replaces a field's text. So the masked text is written here first,
 * with the caret in its place, and React has nothing left to replace.
 */
export function showMasked(field: TextInput | null, masked: string): void {
  const element = field as unknown as HTMLInputElement | null;
  const caret = element?.selectionStart; // null in a field of type "email"
  if (!element || typeof caret !== 'number' || element.value === masked) return;

  const after = caretAfterMask(element.value, caret, masked);
  element.value = masked;
  element.setSelectionRange(after, after);
}
