import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();

function tell(reduced: boolean) {
  isReduced = reduced;
  for (const listener of listeners) listener();
}

let isListening = false;

/**
 * The device answers with a delay. It is asked once for the whole app, so that only the first component has to wait.
 */
function subscribe(listener: () => void) {
  listeners.add(listener);
  if (!isListening) {
    isListening = true;
    void AccessibilityInfo.isReduceMotionEnabled().then(tell);
    AccessibilityInfo.addEventListener('reduceMotionChanged', tell);
  }
  return () => void listeners.delete(listener);
}

/** Whether the customer has turned on "reduce motion" on the device. */
export const useReducedMotion = () =>
  useSyncExternalStore(
    subscribe,
    () => isReduced,
    () => false,
  );
