import type { GestureResponderEvent } from 'react-native';

/**
 * A browser counts the clicks that follow each other at one place. After the first there may stand something new,
 * which the customer hasn't seen yet and didn't mean. Phones count nothing, and a key's press comes without details.
 */
export function isSecondClick({ nativeEvent }: GestureResponderEvent): boolean {
  const { detail = 0 } = (nativeEvent as { detail?: number } | undefined) ?? {};
  return detail > 1;
}
