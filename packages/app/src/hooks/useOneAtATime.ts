import { useRef, useState } from 'react';
import { useFreshMessages } from './useFreshMessages';

/**
 * Wraps an action so that a second press does nothing while it runs. The lock ends with the action, after `longest`
 * milliseconds, or when the returned `release` is called.
 */
export function useOneAtATime<Values extends unknown[]>(
  action: (...values: Values) => Promise<void>,
  longest?: number,
) {
  const running = useRef<object>(undefined);
  const [isBusy, setBusy] = useState(false);
  const act = useFreshMessages(action);

  function release() {
    running.current = undefined;
    setBusy(false);
  }

  async function run(...values: Values) {
    if (running.current) return;
    const own = {};
    const finish = () => running.current === own && release();
    running.current = own;
    setBusy(true);
    const timer = longest && setTimeout(finish, longest);
    try {
      await act(...values);
    } finally {
      clearTimeout(timer);
      finish();
    }
  }
  return [run, isBusy, release] as const;
}
