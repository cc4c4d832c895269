import type { ReactiveVar } from '@apollo/client';
import { createContext, useCallback, useContext, useSyncExternalStore } from 'react';
import { enableSalesReactiveVar } from './variables';

/**
 * The values of the reactive variables on the server, which serves many customers at once and can't use the variables
 * themselves. The browser's first rendering must match the server's, so it uses these values, too.
 */
export const ServedChoices = createContext<ReadonlyMap<unknown, unknown>>(new Map());

/** Returns the variable's current value, and the variable itself, which also sets it. */
export function useReactiveState<T>(variable: ReactiveVar<T>): [T, ReactiveVar<T>] {
  const served = useContext(ServedChoices);
  const subscribe = useCallback(
    (tell: () => void) =>
      variable.onNextChange(function hear() {
        tell();
        variable.onNextChange(hear); // a listener is removed after one change
      }),
    [variable],
  );
  const servedValue = () => (served.has(variable) ? (served.get(variable) as T) : variable());
  return [useSyncExternalStore(subscribe, variable, servedValue), variable];
}

export const useEnableSales = () => useReactiveState(enableSalesReactiveVar);
