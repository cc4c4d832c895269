import { useContext, useEffect, useEffectEvent, type DependencyList } from 'react';
import { NavigationContext } from './library';

/**
 * Runs the callback when the calling screen comes into focus, and while it has it, whenever a dependency changes.
 * The function that it returns cleans up, as an effect's does. What stands outside of all screens always has the focus.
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
