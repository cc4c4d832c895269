import { useSyncExternalStore } from 'react';
import { restoring } from './client';

let isRestored = false;
const restored = restoring.then(() => {
  isRestored = true;
});

/**
 * Resolves when the saved state and the tokens are back. Only then does the app know who the customer is and what they
 * chose.
 */
export const whenRestored = (): Promise<void> => restored;

function subscribe(listener: () => void) {
  let isWatched = true;
  void restored.then(() => isWatched && listener());
  return () => {
    isWatched = false;
  };
}

export const useRestored = (): boolean =>
  useSyncExternalStore(
    subscribe,
    () => isRestored,
    () => false,
  );
