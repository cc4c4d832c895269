import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { RefreshControl } from '~/components/kit/RefreshControl/RefreshControl';
import { useHeaderColors } from '~/theme/colorScheme';

type HomeRefreshProps = Partial<RefreshControlProps> & {
  /** Asks for what the page shows again. */
  refresh: () => Promise<unknown>;
};

/** Lets the customer pull a home down. The scroll view gives the other props. */
export function HomeRefresh({ refresh, ...props }: HomeRefreshProps) {
  const [isRefreshing, setRefreshing] = useState(false);

  async function onRefresh() {
    setRefreshing(true);
    await refresh();
    setRefreshing(false);
  }
  return (
    <RefreshControl
      {...props}
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      // an iPhone shows it on the header's ground, an Android phone on a white disc
      tintColor={useHeaderColors().color}
    />
  );
}
