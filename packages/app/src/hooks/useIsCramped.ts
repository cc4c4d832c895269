import { useWindowDimensions } from 'react-native';

/** In pixels of a window with letters of the usual size. */
const leastWidth = 280;

/** Letters are so large for the window that it has no room for what an icon says too. */
export function useIsCramped() {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < leastWidth;
}
