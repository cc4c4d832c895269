import { useRef } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { readSession } from '~/contexts/session/readSession';
import { useOnFocus } from '~/navigation/useOnFocus';
import { useOpenLogin } from './useOpenLogin';

/**
 * Sends a guest who opens the calling screen to the login, but only once: if they come back without logging in, they
 * may stay on the screen.
 */
export function useRedirectToLogin() {
  const { isLoggedIn } = useConsumer();
  const openLogin = useOpenLogin();
  const isHandled = useRef(false);

  useOnFocus(() => {
    if (!isHandled.current) {
      isHandled.current = true;
      // after a login the focus comes back before `isLoggedIn` has changed
      if (!isLoggedIn && !readSession().isLoggedIn) return openLogin();
    }
    return () => {
      isHandled.current = false;
    };
  }, [isLoggedIn]);
}
