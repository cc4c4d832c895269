import { useEffect, useEffectEvent } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useOpenLogin } from './useOpenLogin';

/** A customer who logs out leaves the page within this time; the login must not open for them. */
const delay = 1500;

/** The web server shows these pages only to logged-in customers, but the session can end while a page is open. */
export function useRedirectToLogin() {
  const { isLoggedIn } = useConsumer();
  const openLogin = useOpenLogin();
  const ask = useEffectEvent(() => openLogin());
  useEffect(() => {
    if (isLoggedIn) return;
    const timer = setTimeout(ask, delay);
    return () => clearTimeout(timer);
  }, [isLoggedIn]);
}
