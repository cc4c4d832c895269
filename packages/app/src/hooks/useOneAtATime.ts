import { useRef, useState } from 'react';

/** An action that a second press doesn't start again while it runs, for so many milliseconds at most. */
export function useOneAtATime<Values extends unknown[]>(
  action: (...values: Values) => Promise<void>,
  longest?: number,
) {
  const running = useRef<object>(undefined);
  const [isBusy, setBusy] = useState(false);

  async function run(...values: Values) {
    if (running.current) return;
    const own = {};
    const finish = () => {
      if (running.current !== own) return;
      running.current = undefined;
      setBusy(false);
    };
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
  return [run, isBusy] as const;
}
