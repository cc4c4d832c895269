import { useCallback, useRef } from 'react';
import { useSnackBars } from './SnackBarProvider';
import type { SnackBarType } from './useSnackBarTheme';

/** Shows short messages at the top of the screen. Each caller has one message at a time: the next one replaces it. */
export function useSnackBar() {
  const { show, update, hide } = useSnackBars();
  const shown = useRef<number | undefined>(undefined);

  /** `message` is a text, not a key. */
  const showSnackbar = useCallback(
    (message: string, type: SnackBarType) => {
      if (shown.current !== undefined) update(shown.current, message, type);
      else {
        shown.current = show(message, type, () => {
          shown.current = undefined;
        });
      }
    },
    [show, update],
  );
  /** Removes a message that no longer applies. */
  const hideSnackbar = useCallback(() => {
    if (shown.current !== undefined) hide(shown.current);
  }, [hide]);
  return { showSnackbar, hideSnackbar };
}
