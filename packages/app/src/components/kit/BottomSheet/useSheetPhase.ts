import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

type Phase = 'open' | 'closing' | 'gone';

type SheetState = {
  open: boolean;
  onClose: () => void;
  /** A new value opens the sheet anew: a close that had begun is called off. */
  opening?: unknown;
  skipKeyboardClose?: boolean;
};

/** Time for the keyboard to start leaving, so that the screen below doesn't jump with the sheet. */
const closeDelay = 32;

/**
 * A sheet's way from its caller's `open` to its end. It tells `onClose` once it has closed,
 * whoever closed it; one that never showed leaves its caller and the keyboard alone.
 */
export function useSheetPhase({ open, onClose, opening, skipKeyboardClose = false }: SheetState) {
  const [phase, setPhase] = useState<Phase>(open ? 'open' : 'gone');
  const [asked, setAsked] = useState({ open, opening });

  if (asked.open !== open || asked.opening !== opening) {
    setAsked({ open, opening });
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
