import type { ReactElement } from 'react';
import { useWindowDimensions } from 'react-native';

/** In pixels of a window with letters of the usual size. */
const leastHeight = 600;

/**
 * For what shall stay at the top of a list: it scrolls away all the same where it would leave no room for the rows.
 * What stands above it always does.
 */
export function useHeaderPlace(pinnedHeader: ReactElement, above?: ReactElement) {
  const { height, fontScale } = useWindowDimensions();
  if (height / fontScale >= leastHeight) return { header: above, pinnedHeader };
  return {
    header: (
      <>
        {above}
        {pinnedHeader}
      </>
    ),
  };
}
