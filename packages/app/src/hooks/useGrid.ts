import { useWindowDimensions } from 'react-native';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import { space } from '~/theme/tokens';

/** What a price needs beside its card's edges, with letters of the usual size. */
const priceWidth = 120;

/** As many columns as the window has room for. */
export function useGrid() {
  const { width, fontScale } = useWindowDimensions();
  const usual = useBreakpointValue({ base: width / 2 - 32, sm: 130, md: 150 });
  const least = Math.max(usual, priceWidth * fontScale);
  return { columns: Math.max(1, Math.floor((width - space.t4) / (least + space.t4))) };
}
