import { useCallback, useContext, useSyncExternalStore } from 'react';
import { NavigationContext } from './library';

/** Whether the calling component's screen is the one that shows. What stands outside of all screens always shows. */
export function useIsOnTop() {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const stops = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true, yes);
}

const yes = () => true;
