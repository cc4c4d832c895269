import { useEffect, useEffectEvent } from 'react';
import { onDismissKey } from '~/platform/dismissKey';

/**
 * Returns a function that closes a panel, and calls it for the back or Escape key. A panel that can't be closed still
 * takes the key, so that nothing behind it closes.
 */
export function useDismiss(isClosable: boolean, onDismiss: () => void) {
  const dismiss = () => {
    if (isClosable) onDismiss();
    return true;
  };
  const onKey = useEffectEvent(dismiss);
  const canClose = useEffectEvent(() => isClosable);
  useEffect(
    () =>
      onDismissKey(
        () => onKey(),
        () => canClose(),
      ),
    [],
  );
  return dismiss;
}
