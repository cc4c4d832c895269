import { useWindowDimensions } from 'react-native';

/**
 * Whether text is so large for the window that icons should stand without their text. `leastWidth` is the width that
 * would be enough at the normal text size.
 */
export function useIsCramped(leastWidth = 280) {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < leastWidth;
}
