import { useEffect } from 'react';
import { isOthersSession } from '~/client/keepTokens';
import { whenRestored } from '~/client/restored';
import { onOtherTab } from '~/platform/secureStorage.site';

async function check() {
  await whenRestored();
  if (await isOthersSession()) location.reload();
}

/**
 * All tabs of a browser have one customer: after a logout or a login in one, the others begin anew. A page that the
 * browser has kept for going back may be older than that, too.
 */
export function useOneSession() {
  useEffect(() => {
    const listen = () => void check();
    const stop = onOtherTab(listen);
    const events = ['focus', 'pageshow'] as const;
    for (const event of events) window.addEventListener(event, listen);
    document.addEventListener('visibilitychange', listen);
    return () => {
      stop();
      for (const event of events) window.removeEventListener(event, listen);
      document.removeEventListener('visibilitychange', listen);
    };
  }, []);
}
