import { useCallback, useRef } from 'react';
import { AppEvents, Emitter } from '~/utils/emitter';
import { useSnackBars } from './SnackBarProvider';
import type { SnackBarType } from './useSnackBarTheme';

/** Shows short messages at the top of the screen. Each caller has one message at a time: the next one replaces it. */
export function useSnackBar() {
  const { show, update, hide } = useSnackBars();
  /** A new object for each message, with the id of its bar. */
  const shown = useRef<{ id: number }>(undefined);

  /** Removes a message that no longer applies. */
  const hideSnackbar = useCallback(() => {
    if (shown.current) hide(shown.current.id);
  }, [hide]);

  /** `message` is a text, not a key. */
  const showSnackbar = useCallback(
    (message: string, type: SnackBarType) => {
      const bar = shown.current;
      if (bar) update(bar.id, message, type);
      const own = { id: bar?.id ?? show(message, type, () => (shown.current = undefined)) };
      shown.current = own;
      Emitter.emit(AppEvents.onMessage, () => shown.current === own && hideSnackbar());
    },
    [show, update, hideSnackbar],
  );
  return { showSnackbar, hideSnackbar };
}
