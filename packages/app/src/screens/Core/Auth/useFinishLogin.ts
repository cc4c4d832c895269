import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { Login } from '~/hooks/useLogin';
import { useNavigator } from '~/navigation/useNavigator';
import { useAuth } from './AuthProvider';

/** Begins the session and leaves the panel: back to the screen that sent the customer, or to the home. */
export function useFinishLogin() {
  const { redirecting, isAwaited } = useAuth();
  const { back, navigateHome } = useNavigator();
  const { handleLogin } = useConsumer();

  return ({ accessToken, refreshToken, consumer }: Login, leave = redirecting ? back : navigateHome) => {
    // also when "Enter" was pressed twice, which is answered twice
    if (!isAwaited()) return;
    handleLogin(accessToken, refreshToken.token, consumer);
    leave();
  };
}
