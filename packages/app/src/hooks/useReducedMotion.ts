import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();

function tell(reduced: boolean) {
  isReduced = reduced;
  for (const listener of listeners) listener();
}

let isListening = false;

/** The device answers late. It is asked once for the whole app, so that only the first to ask has to wait. */
function subscribe(listener: () => void) {
  listeners.add(listener);
  if (!isListening) {
    isListening = true;
    void AccessibilityInfo.isReduceMotionEnabled().then(tell);
    AccessibilityInfo.addEventListener('reduceMotionChanged', tell);
  }
  return () => void listeners.delete(listener);
}

/** Whether the customer asked the device for less motion; follows the setting. */
export const useReducedMotion = () =>
  useSyncExternalStore(
    subscribe,
    () => isReduced,
    () => false,
  );
