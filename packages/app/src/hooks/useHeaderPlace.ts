import type { ReactElement } from 'react';
import { useWindowDimensions } from 'react-native';

/** In pixels of a window with letters of the usual size. */
const leastHeight = 600;

/** The balance stays at the top of a list, unless it would leave no room for the rows. */
export function useHeaderPlace(header: ReactElement) {
  const { height, fontScale } = useWindowDimensions();
  return height / fontScale < leastHeight ? { header } : { pinnedHeader: header };
}
