import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

/** A sheet is `closed` once it has shown, and `unopened` before. */
type Phase = 'unopened' | 'open' | 'closing' | 'closed';

type SheetState = {
  open: boolean;
  onClose: () => void;
  /** A new value keeps the sheet open even if it had begun to close. */
  opening?: unknown;
  skipKeyboardClose?: boolean;
};

/** Time for the keyboard to start leaving, so that the screen below doesn't jump with the sheet. */
const closeDelay = 32;

/**
 * Follows a sheet from its caller's `open` until it has closed. Then `onClose` runs once, whether the customer or the
 * caller closed the sheet. For a sheet that never showed it doesn't run, and the keyboard stays.
 */
export function useSheetPhase({ open, onClose, opening, skipKeyboardClose = false }: SheetState) {
  const [phase, setPhase] = useState<Phase>(open ? 'open' : 'unopened');
  const [lastProps, setLastProps] = useState({ open, opening });

  if (lastProps.open !== open || lastProps.opening !== opening) {
    setLastProps({ open, opening });
    if (open) setPhase('open');
    else if (phase === 'open') setPhase('closing');
  }

  const dismissKeyboard = useEffectEvent(() => {
    if (!skipKeyboardClose) Keyboard.dismiss();
  });

  const isShown = phase === 'open' || phase === 'closing';
  useEffect(() => {
    if (!isShown) return;
    dismissKeyboard();
    if (phase === 'open') return;
    // the caller may have opened the sheet again by then
    const end = () => setPhase((current) => (current === 'closing' ? 'closed' : current));
    const timer = setTimeout(end, closeDelay);
    return () => clearTimeout(timer);
  }, [phase, isShown]);

  const tellClosed = useEffectEvent(onClose);
  const lastPhase = useRef(phase);
  // The caller hears it at once. If it opened the sheet again before, it would take the news for the new opening.
  useLayoutEffect(() => {
    // the effect also runs when a frozen screen comes back
    if (phase === 'closed' && lastPhase.current !== 'closed') tellClosed();
    lastPhase.current = phase;
  }, [phase]);

  return { isShown, close: () => setPhase('closing') };
}
