import { useCallback, useState } from 'react';

/** A record as state; the setter takes the fields that change. */
export function useCustomState<State extends object>(initial: State) {
  const [state, setState] = useState(initial);
  const merge = useCallback((changes: Partial<State>) => setState((held) => ({ ...held, ...changes })), []);
  return [state, merge] as const;
}
