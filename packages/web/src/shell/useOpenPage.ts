import { useEffect, useLayoutEffect, useState } from 'react';
import { noteStore } from '../navigation/goingBack';
import { returnToPlace } from '../navigation/scrollPlace';
import type { PageProps } from '../server/pageProps';
import { openPage, settlePage } from './pageClient';

const isServer = typeof window === 'undefined';
const useBeforePaint = isServer ? useEffect : useLayoutEffect;

const open = <Next extends { pageProps: PageProps }>(next: Next, isFirst = false) => ({
  ...next,
  client: openPage(next.pageProps, isFirst),
});

/**
 * Lets screen readers and the tab key go on from the beginning of the page that opens. A field that the page wants to
 * have the focus takes it afterwards.
 */
function focusBeginning() {
  const main = document.querySelector('main')!;
  main.tabIndex = -1;
  // otherwise every press on a text would lead the tab key back here
  main.addEventListener('blur', function leave({ relatedTarget }) {
    if ((relatedTarget as Element | null)?.closest('[role=dialog]')) return; // a sheet gives the focus back
    main.removeAttribute('tabindex');
    main.removeEventListener('blur', leave);
  });
  main.focus({ preventScroll: true });
}

/**
 * Returns the page to render. When the customer opens another page, its data goes into the client first, in an effect:
 * during the rendering, new data would disturb the page that still shows.
 */
export function useOpenPage<Next extends { pageProps: PageProps }>(next: Next) {
  const [page, setPage] = useState(() => open(next, true));
  const isNewPage = next.pageProps !== page.pageProps;
  useBeforePaint(() => {
    if (!isNewPage) return;
    // a sheet that stays open over the next page keeps the focus
    const isInSheet = document.activeElement?.closest('[role=dialog]');
    if (!isInSheet) focusBeginning();
    // oxlint-disable-next-line react/set-state-in-effect -- see above
    setPage(open(next));
    return () => {
      // the sheet has gone with its page
      if (isInSheet && document.activeElement === document.body) focusBeginning();
    };
  });
  useBeforePaint(returnToPlace, [page]);
  useEffect(() => noteStore(page.pageProps.storeId), [page]);
  useEffect(settlePage, [page]);
  return page;
}
