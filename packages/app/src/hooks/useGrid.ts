import { useWindowDimensions } from 'react-native';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import { space } from '~/theme/tokens';

/** As many columns as the window has room for. */
export function useGrid() {
  const { width } = useWindowDimensions();
  const least = useBreakpointValue({ base: width / 2 - 32, sm: 130, md: 150 });
  return { columns: Math.max(1, Math.floor((width - space.t4) / (least + space.t4))) };
}
