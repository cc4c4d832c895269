import type { ResultOf } from 'gql.tada';
import { useState } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useLoginMutation, type LOGIN_MUTATION } from '~/graphql/consumer/login';
import { useNavigator } from '~/navigation/useNavigator';
import { pushToken } from '~/platform/pushToken';
import { useAuth } from './AuthProvider';

export type Login = NonNullable<ResultOf<typeof LOGIN_MUTATION>['login']>;

/** Asks the gateway to log a customer in. The session begins with `useFinishLogin`. */
export function useLogin() {
  // a customer who has data to complete first isn't logged in yet, and nothing of theirs stays on the device
  const [login] = useLoginMutation({ fetchPolicy: 'no-cache' });
  const [isLoggingIn, setLoggingIn] = useState(false);

  /** Fails when the gateway refuses or can't be reached. */
  async function sendLogin(username: string, password: string): Promise<Login> {
    setLoggingIn(true);
    try {
      const token = await pushToken();
      const push = token ? { pushToken: token } : undefined;
      const { data } = await login({ variables: { username, password, push } });
      if (!data?.login) throw new Error('The gateway answered no login');
      return data.login;
    } finally {
      setLoggingIn(false);
    }
  }

  return { sendLogin, isLoggingIn };
}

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
