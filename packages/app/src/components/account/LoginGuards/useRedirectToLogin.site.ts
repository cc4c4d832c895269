import { useEffect, useEffectEvent } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useOpenLogin } from './useOpenLogin';

/** Who logs out leaves the page, and isn't asked to log in on the way. */
const delay = 1500;

/** The web server shows a customer's page to nobody else; on an open one the session can still end. */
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
