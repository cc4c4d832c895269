import { useRef, useState } from 'react';

/**
 * An action that a second press doesn't start again while it runs, for so many milliseconds at most, or until it is
 * given up with the function that comes last.
 */
export function useOneAtATime<Values extends unknown[]>(
  action: (...values: Values) => Promise<void>,
  longest?: number,
) {
  const running = useRef<object>(undefined);
  const [isBusy, setBusy] = useState(false);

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
      await action(...values);
    } finally {
      clearTimeout(timer);
      finish();
    }
  }
  return [run, isBusy, release] as const;
}
