import type { GestureResponderEvent } from 'react-native';

/**
 * Whether a press is the second click of a double click. The first click may have put something new under the mouse,
 * which the customer didn't mean to press. Only browsers count clicks: phones and keys always give false.
 */
export function isSecondClick({ nativeEvent }: GestureResponderEvent): boolean {
  const { detail = 0 } = (nativeEvent as { detail?: number } | undefined) ?? {};
  return detail > 1;
}
