import Router from 'next/router';
import { useEffect } from 'react';

const setLeaving = (isLeaving: boolean) =>
  document.documentElement.toggleAttribute('data-leaving', isLeaving);
const begin = (_: string, { shallow }: { shallow: boolean }) => setLeaving(!shallow);
const end = () => setLeaving(false);

/** Shows that the next page is on its way, whatever leads to it. */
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
