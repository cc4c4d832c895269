import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** Where the caret stands in a phone's field, which doesn't tell it: what follows the caret is as it was before. */
function caretIn(typed: string, before: string): number {
  let start = 0;
  while (start < typed.length && typed[start] === before[start]) start++;
  let end = typed.length;
  while (end > start && typed[end - 1] === before[before.length - typed.length + end - 1]) end--;
  const isKey = end - start < 2; // anything longer was pasted or filled in
  return isKey ? end : typed.length;
}

/**
 * The props with which a text field shows `value`, and hands over what the mask makes of the typed text. A phone's field
 * keeps its caret by itself when its text is replaced.
 */
export const useMaskedText = (
  _field: RefObject<TextInput | null>,
  value: string,
  mask: (typed: string, caret: number) => string,
  onChangeText?: (masked: string) => void,
) => ({
  value,
  onChangeText: (typed: string) => onChangeText?.(mask(typed, caretIn(typed, value))),
});
