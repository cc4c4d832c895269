import Router from 'next/router';
import { useEffect } from 'react';

const setLeaving = (isLeaving: boolean) =>
  document.documentElement.toggleAttribute('data-leaving', isLeaving);
const begin = (_: string, { shallow }: { shallow: boolean }) => setLeaving(!shallow);
const end = () => setLeaving(false);

/** Shows a bar at the top of the window while the next page loads. */
export function useLeavingSign() {
  useEffect(() => {
    Router.events.on('routeChangeStart', begin);
    Router.events.on('routeChangeComplete', end);
    Router.events.on('routeChangeError', end);
    return () => {
      Router.events.off('routeChangeStart', begin);
      Router.events.off('routeChangeComplete', end);
      Router.events.off('routeChangeError', end);
    };
  }, []);
}
