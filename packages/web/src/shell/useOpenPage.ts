import { useEffect, useLayoutEffect, useState } from 'react';
import type { PageProps } from '../server/pageProps';
import { openPage, settlePage } from './pageClient';

const isServer = typeof window === 'undefined';
const useBeforePaint = isServer ? useEffect : useLayoutEffect;

const open = <Next extends { pageProps: PageProps }>(next: Next, isFirst = false) => ({
  ...next,
  client: openPage(next.pageProps, isFirst),
});

/** Going back leads to where the page was left. The framework has looked for that place in the page before. */
function returnToPlace() {
  const place = sessionStorage.getItem(`__next_scroll_${history.state?.key}`);
  if (place) window.scrollTo({ top: JSON.parse(place).y, behavior: 'instant' });
}

/**
 * The page to draw. One that the customer goes on to is drawn once its records are in the client: they would reach the
 * page that still shows in the middle of its drawing.
 */
export function useOpenPage<Next extends { pageProps: PageProps }>(next: Next) {
  const [page, setPage] = useState(() => open(next, true));
  const isNews = next.pageProps !== page.pageProps;
  useBeforePaint(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- see above
    if (isNews) setPage(open(next));
  });
  useBeforePaint(returnToPlace, [page]);
  useEffect(settlePage, [page]);
  return page;
}
