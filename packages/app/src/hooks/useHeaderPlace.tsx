import type { ReactElement } from 'react';
import { useWindowDimensions } from 'react-native';

/** In layout units, at the normal text size. */
const leastHeight = 600;

/**
 * Pins a header to the top of a list. In a low window, where it would leave too little room for the rows, it scrolls
 * away instead. `above` always scrolls away.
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
