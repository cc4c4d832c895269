import Router from 'next/router';
import { usePage } from '../shell/PageContext';

/** The way of a guest to the login. */
export function useOpenLogin() {
  const { slug } = usePage();
  return () => void Router.push(`/${slug}/conta/login`);
}
