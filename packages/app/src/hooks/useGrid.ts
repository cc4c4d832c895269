import { useWindowDimensions } from 'react-native';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import { space } from '~/theme/tokens';

/** The width of a product card in which the longest price fits, at the normal text size. */
const priceWidth = 120;

/** The number of product columns that fit into the window. */
export function useGrid() {
  const { width, fontScale } = useWindowDimensions();
  const normalWidth = useBreakpointValue({ base: width / 2 - 32, sm: 130, md: 150 });
  const cardWidth = Math.max(normalWidth, priceWidth * fontScale);
  return { columns: Math.max(1, Math.floor((width - space.t4) / (cardWidth + space.t4))) };
}
