import { useLayoutEffect, useState } from 'react';
import type { Breakpoint } from '~/theme/tokens';
import { useBreakpoint } from './useBreakpoint';

/**
 * The value for the window's width. The first render gives `base`, because the storefront's server doesn't know the
 * window, and the browser's first render must match it. The right value follows before anything is painted.
 */
export function useBreakpointValue<Value>(values: { base: Value } & { [name in Breakpoint]?: Value }): Value {
  const current = useBreakpoint(Object.keys(values));
  const [held, setHeld] = useState<Breakpoint>();
  // oxlint-disable-next-line react/set-state-in-effect -- the second render is the point
  useLayoutEffect(() => setHeld(current), [current]);
  return (held && values[held]) ?? values.base;
}
