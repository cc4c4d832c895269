import { useCallback, useRef } from 'react';
import { useSnackBars } from './SnackBarProvider';
import type { SnackBarType } from './useSnackBarTheme';

/** Reports an outcome in a line of text. Each caller has one message at a time: its next replaces it. */
export function useSnackBar() {
  const { show, update, hide } = useSnackBars();
  const shown = useRef<number | undefined>(undefined);

  /** The message shows as it is: translate it first. */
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
  /** For a message that means nothing any more. */
  const hideSnackbar = useCallback(() => {
    if (shown.current !== undefined) hide(shown.current);
  }, [hide]);
  return { showSnackbar, hideSnackbar };
}
