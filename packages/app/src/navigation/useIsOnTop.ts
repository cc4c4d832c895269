import { useCallback, useContext, useSyncExternalStore } from 'react';
import { NavigationContext } from './library';

/** Whether the screen of the calling component is the visible one. Always true outside of all screens. */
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
