import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { RefreshControl } from '~/components/kit/RefreshControl/RefreshControl';
import { useColorScheme } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { refreshBlocks } from '../refreshBlocks';

/** Whoever pulls the page down asks for all of its blocks again. The scroll view gives the other props. */
export function HomeRefresh(props: Partial<RefreshControlProps>) {
  const [isRefreshing, setRefreshing] = useState(false);
  const { header } = useTheme().components;
  const { composeClientColors } = useColorScheme();

  async function refresh() {
    setRefreshing(true);
    await refreshBlocks();
    setRefreshing(false);
  }
  return (
    <RefreshControl
      {...props}
      refreshing={isRefreshing}
      onRefresh={refresh}
      // an iPhone shows it on the header's ground, an Android phone on a white disc
      tintColor={composeClientColors(header)?.color}
    />
  );
}
