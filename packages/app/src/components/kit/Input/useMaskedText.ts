import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/**
 * The props with which a text field shows `value`, and hands over what the mask makes of the typed text. `before` is the
 * text that it showed until then. A phone's field keeps its caret by itself when its text is replaced.
 */
export const useMaskedText = (
  _field: RefObject<TextInput | null>,
  value: string,
  mask: (typed: string, before: string) => string,
  onChangeText?: (masked: string) => void,
) => ({
  value,
  onChangeText: (typed: string) => onChangeText?.(mask(typed, value)),
});
