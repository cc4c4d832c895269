import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Looks up what a customer types, once it has stood still for `delay` milliseconds. An answer counts only while its
 * text still stands: the next `lookUp` or `cancel` drops it, whether it was asked for already or not.
 */
export function useLookup(delay: number) {
  const [isLookingUp, setLookingUp] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const cancel = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = undefined;
    setLookingUp(false);
  }, []);
  useEffect(() => cancel, [cancel]);

  const lookUp = useCallback(
    /** `onEnd` is given null when the lookup fails. */
    <Answer>(find: () => Promise<Answer>, onEnd: (answer: Answer | null) => void) => {
      cancel();
      const own = setTimeout(async () => {
        setLookingUp(true);
        const answer = await find().catch((error: unknown) => {
          console.warn(error);
          return null;
        });
        if (timer.current !== own) return;
        setLookingUp(false);
        onEnd(answer);
      }, delay);
      timer.current = own;
    },
    [cancel, delay],
  );

  return { isLookingUp, lookUp, cancel };
}
