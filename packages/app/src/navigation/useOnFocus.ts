import { useContext, useEffect, useEffectEvent, type DependencyList } from 'react';
import { NavigationContext } from './library';

/**
 * Runs the callback when the calling screen comes into focus, and again when a dependency changes while it has the
 * focus. The callback may return a clean-up function, as in `useEffect`. Outside of all screens the focus is always
 * there.
 */
export function useOnFocus(callback: () => void | (() => void), dependencies: DependencyList = []) {
  const navigation = useContext(NavigationContext);
  const run = useEffectEvent(callback);

  useEffect(() => {
    let cleanUp: ReturnType<typeof callback>;
    let isFocused = false;
    const focus = () => {
      if (isFocused) return;
      isFocused = true;
      cleanUp = run();
    };
    const blur = () => {
      isFocused = false;
      cleanUp?.();
      cleanUp = undefined;
    };

    if (!navigation || navigation.isFocused()) focus();
    const unsubscribe = [navigation?.addListener('focus', focus), navigation?.addListener('blur', blur)];
    return () => {
      unsubscribe.forEach((stop) => stop?.());
      blur();
    };
    // oxlint-disable-next-line react/exhaustive-deps -- the caller's own list
  }, [navigation, ...dependencies]);
}
