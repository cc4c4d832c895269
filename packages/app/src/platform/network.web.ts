/*
 * Answers from the browser's own online flag, which is known at once: unlike on phones, no state
 * has to be held back or asked for again.
 */
import type { Network, NetworkState } from './network';

const state = (): NetworkState => ({ isConnected: navigator.onLine, isInternetReachable: navigator.onLine });

export const network: Network = {
  fetch: async () => state(),
  subscribe(listener) {
    const report = () => listener(state());
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    return () => {
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
