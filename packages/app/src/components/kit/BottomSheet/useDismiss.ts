import { useEffect, useEffectEvent } from 'react';
import { onDismissKey } from '~/platform/dismissKey';

/** Returns what closes a panel, and runs it for the key that closes things. One that can't be closed swallows the key. */
export function useDismiss(isClosable: boolean, onDismiss: () => void) {
  const dismiss = () => {
    if (isClosable) onDismiss();
    return true;
  };
  const onKey = useEffectEvent(dismiss);
  useEffect(() => onDismissKey(() => onKey()), []);
  return dismiss;
}
