import { useEffect, useLayoutEffect, useState } from 'react';
import type { PageProps } from '../server/pageProps';
import { openPage, settlePage } from './pageClient';

const isServer = typeof window === 'undefined';
const useBeforePaint = isServer ? useEffect : useLayoutEffect;

const open = <Next extends { pageProps: PageProps }>(next: Next) => ({
  ...next,
  client: openPage(next.pageProps),
});

/**
 * The page to draw. One that the customer goes on to is drawn once its records are in the client: they would reach the
 * page that still shows in the middle of its drawing.
 */
export function useOpenPage<Next extends { pageProps: PageProps }>(next: Next) {
  const [page, setPage] = useState(() => open(next));
  const isNews = next.pageProps !== page.pageProps;
  useBeforePaint(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- see above
    if (isNews) setPage(open(next));
  });
  useEffect(settlePage, [page]);
  return page;
}
