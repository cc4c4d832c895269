import { useEffect } from 'react';
import { isOthersSession } from '~/client/keepTokens';
import { whenRestored } from '~/client/restored';
import { onOtherTab } from '~/platform/secureStorage.site';

async function check() {
  await whenRestored();
  if (await isOthersSession()) location.reload();
}

/**
 * Keeps the same customer in all tabs of a browser: after a login or logout in one tab, the others reload. So does a page
 * that the browser has kept for going back, if the customer has changed since.
 */
export function useOneSession() {
  useEffect(() => {
    const listen = () => void check();
    const stop = onOtherTab(listen);
    const events = ['focus', 'pageshow'] as const;
    for (const event of events) window.addEventListener(event, listen);
    // a page that is being left has nothing to check
    const listenIfShown = () => document.visibilityState === 'visible' && listen();
    document.addEventListener('visibilitychange', listenIfShown);
    return () => {
      stop();
      for (const event of events) window.removeEventListener(event, listen);
      document.removeEventListener('visibilitychange', listenIfShown);
    };
  }, []);
}
