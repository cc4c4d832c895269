import { useEffect, useState } from 'react';
import { useIsOnTop } from '~/navigation/useIsOnTop';
import { onForegroundChange } from '~/platform/appState';

/** Whether the customer sees the calling screen: no other screen covers it, and the app is in the foreground. */
export function useIsSeen() {
  const isOnTop = useIsOnTop();
  const [inForeground, setInForeground] = useState(true);
  useEffect(() => onForegroundChange(setInForeground), []);
  return isOnTop && inForeground;
}
