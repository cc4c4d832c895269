import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

type Phase = 'open' | 'closing' | 'gone';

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
  const [phase, setPhase] = useState<Phase>(open ? 'open' : 'gone');
  const [lastProps, setLastProps] = useState({ open, opening });

  if (lastProps.open !== open || lastProps.opening !== opening) {
    setLastProps({ open, opening });
    if (open) setPhase('open');
    else if (phase === 'open') setPhase('closing');
  }

  const end = useEffectEvent(() => {
    setPhase('gone');
    onClose();
  });
  const dismissKeyboard = useEffectEvent(() => {
    if (!skipKeyboardClose) Keyboard.dismiss();
  });

  useEffect(() => {
    if (phase === 'gone') return;
    dismissKeyboard();
    if (phase === 'open') return;
    const timer = setTimeout(end, closeDelay);
    return () => clearTimeout(timer);
  }, [phase]);

  return { isShown: phase !== 'gone', close: () => setPhase('closing') };
}
