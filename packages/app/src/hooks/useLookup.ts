import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Looks up what a customer types, once it has stood still for `delay` milliseconds. An answer counts only while its
 * text still stands: the next `lookUp` or `cancel` drops it, whether it was asked for already or not.
 */
export function useLookup(delay: number) {
  const [phase, setPhase] = useState<'waiting' | 'asking'>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const cancel = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = undefined;
    setPhase(undefined);
  }, []);
  useEffect(() => cancel, [cancel]);

  const lookUp = useCallback(
    /** `onEnd` is given null when the lookup fails. */
    <Answer>(find: () => Promise<Answer>, onEnd: (answer: Answer | null) => void) => {
      cancel();
      setPhase('waiting');
      const own = setTimeout(async () => {
        setPhase('asking');
        const answer = await find().catch((error: unknown) => {
          console.warn(error);
          return null;
        });
        if (timer.current !== own) return;
        setPhase(undefined);
        onEnd(answer);
      }, delay);
      timer.current = own;
    },
    [cancel, delay],
  );

  return { isAsking: phase === 'asking', isPending: Boolean(phase), lookUp, cancel };
}
