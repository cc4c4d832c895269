import type { ReactiveVar } from '@apollo/client';
import { createContext, useCallback, useContext, useSyncExternalStore } from 'react';
import { enableSalesReactiveVar } from './variables';

/**
 * What the variables hold in a page from the server, by variable: there they are nobody's, since many customers are
 * served at once. The browser's first drawing has to agree with that page, and goes by it, too.
 */
export const ServedChoices = createContext<ReadonlyMap<unknown, unknown>>(new Map());

/** The variable's current value, and the variable itself to set it with. */
export function useReactiveState<T>(variable: ReactiveVar<T>): [T, ReactiveVar<T>] {
  const served = useContext(ServedChoices);
  const subscribe = useCallback(
    (tell: () => void) =>
      variable.onNextChange(function hear() {
        tell();
        variable.onNextChange(hear); // a listener hears one change only, and is taken off by the first answer
      }),
    [variable],
  );
  const servedValue = () => (served.has(variable) ? (served.get(variable) as T) : variable());
  return [useSyncExternalStore(subscribe, variable, servedValue), variable];
}

export const useEnableSales = () => useReactiveState(enableSalesReactiveVar);
