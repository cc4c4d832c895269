import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { Login } from '~/hooks/useLogin';
import { useNavigator } from '~/navigation/useNavigator';
import { useAuth } from './AuthProvider';

/** Starts the session, and returns to the screen that asked for the login or to the home screen. */
export function useFinishLogin() {
  const { redirecting, isAwaited } = useAuth();
  const { back, navigateHome } = useNavigator();
  const { handleLogin } = useConsumer();

  return ({ accessToken, refreshToken, consumer }: Login, leave = redirecting ? back : navigateHome) => {
    // pressing "Enter" twice brings two answers: only the first one counts
    if (!isAwaited()) return;
    handleLogin(accessToken, refreshToken.token, consumer);
    leave();
  };
}
