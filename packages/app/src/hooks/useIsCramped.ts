import { useWindowDimensions } from 'react-native';

/**
 * Letters are so large for the window that it has no room for what an icon says too. The least width is one of a
 * window with letters of the usual size.
 */
export function useIsCramped(leastWidth = 280) {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < leastWidth;
}
