import { useContext } from 'react';
import { StatusBar, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderHeightContext } from '~/navigation/library';

/** The window's height minus the system bars, the screen's header and `offset`. */
export function useAvailableHeight(offset: number) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  return height - top - offset - (StatusBar.currentHeight ?? 0) - headerHeight;
}
