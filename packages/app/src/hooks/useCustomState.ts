import { useCallback, useState } from 'react';

/** State with several fields. The setter takes only the fields that change. */
export function useCustomState<State extends object>(initial: State) {
  const [state, setState] = useState(initial);
  const merge = useCallback((changes: Partial<State>) => setState((held) => ({ ...held, ...changes })), []);
  return [state, merge] as const;
}
