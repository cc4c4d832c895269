import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { RefreshControl } from '~/components/kit/RefreshControl/RefreshControl';
import { useHeaderColors } from '~/theme/colorScheme';

type HomeRefreshProps = Partial<RefreshControlProps> & {
  /** Loads the page's content again. */
  refresh: () => Promise<unknown>;
};

/** Lets the customer pull a home down to load it again. The scroll view passes the other props. */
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
      // for iPhones, whose spinner stands on the header's colour; Android's has a white disc of its own
      tintColor={useHeaderColors().color}
    />
  );
}
