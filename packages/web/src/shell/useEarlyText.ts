import { useEffectEvent, useLayoutEffect, type RefObject } from 'react';

/**
 * Hands over what the customer typed into a field, or the browser filled in, before the page's scripts ran. React leaves
 * it in the field at first, but replaces it with the known text when it next renders the field.
 */
export function useEarlyText(
  field: RefObject<object | null>,
  knownText: string,
  onText: (text: string) => void,
) {
  const handOver = useEffectEvent(() => {
    const { value } = field.current as HTMLInputElement;
    if (value !== knownText) onText(value);
  });
  useLayoutEffect(() => handOver(), []);
}
