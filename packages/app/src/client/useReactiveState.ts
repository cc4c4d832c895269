import type { ReactiveVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { enableSalesReactiveVar } from './variables';

/** The variable's current value, and the variable itself to set it with. */
export const useReactiveState = <T>(variable: ReactiveVar<T>): [T, ReactiveVar<T>] => [
  useReactiveVar(variable),
  variable,
];

export const useEnableSales = () => useReactiveState(enableSalesReactiveVar);
