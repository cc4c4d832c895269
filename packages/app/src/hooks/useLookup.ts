import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Looks up what a customer types, once they have paused for `delay` milliseconds. The next `lookUp` or `cancel` drops
 * the answer, even if it is already on its way.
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
    /** `onEnd` gets null when the lookup fails. */
    <Answer>(find: () => Promise<Answer>, onEnd: (answer: Answer | null) => void) => {
      cancel();
      setPhase('waiting');
      const ownTimer = setTimeout(async () => {
        setPhase('asking');
        const answer = await find().catch((error: unknown) => {
          console.warn(error);
          return null;
        });
        if (timer.current !== ownTimer) return;
        setPhase(undefined);
        onEnd(answer);
      }, delay);
      timer.current = ownTimer;
    },
    [cancel, delay],
  );

  return { isAsking: phase === 'asking', isPending: Boolean(phase), lookUp, cancel };
}
