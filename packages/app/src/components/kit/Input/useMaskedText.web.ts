import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { elementOf } from '~/platform/elementOf.web';
import { caretAfterMask } from './caretAfterMask';
import type * as phone from './useMaskedText';

/**
 * A browser moves the caret to the end when React replaces a field's text. So the masked text is written here first,
 * with the caret in its place, and React has nothing left to replace.
 */
function write(field: object | null, masked: string): void {
  const element = elementOf(field) as HTMLInputElement;
  const caret = element.selectionStart; // null in a field of type "email"
  if (caret === null || element.value === masked) return;

  const after = caretAfterMask(element.value, caret, masked);
  element.value = masked;
  element.setSelectionRange(after, after);
}

/**
 * Keyboards compose an accented letter from two keys, and on Android whole words. They lose their place if the text
 * changes meanwhile. So the field shows what is typed until the letter or word is complete, and then the masked text.
 */
export const useMaskedText = ((field, value, mask, onChangeText) => {
  const isComposing = useRef(false);
  /** The field's text while it is composed, if the mask changes it. */
  const [composed, setComposed] = useState<string>();
  const shown = composed ?? value;

  const complete = useEffectEvent(() => {
    if (composed === undefined) return;
    write(field.current, value);
    setComposed(undefined);
  });
  useEffect(() => {
    const element = elementOf(field.current);
    const follow = ({ type }: Event) => {
      isComposing.current = type === 'compositionstart';
      if (!isComposing.current) complete();
    };
    const events = ['compositionstart', 'compositionend'];
    for (const event of events) element.addEventListener(event, follow);
    return () => events.forEach((event) => element.removeEventListener(event, follow));
  }, [field]);

  return {
    value: shown,
    onChangeText(typed) {
      const { selectionStart } = elementOf(field.current) as HTMLInputElement;
      const masked = mask(typed, selectionStart ?? typed.length);
      if (isComposing.current) setComposed(masked === typed ? undefined : typed);
      else write(field.current, masked);
      onChangeText?.(masked);
    },
  };
}) satisfies typeof phone.useMaskedText;
