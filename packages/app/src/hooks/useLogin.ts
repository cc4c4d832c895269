import type { ResultOf } from 'gql.tada';
import { useState } from 'react';
import { exceptionNames } from '~/client/graphQLErrors';
import { useLoginMutation, type LOGIN_MUTATION } from '~/graphql/consumer/login';
import { pushToken } from '~/platform/pushToken';

export type Login = NonNullable<ResultOf<typeof LOGIN_MUTATION>['login']>;

/** No password is as short as this. After any failed login with such a password, the password counts as wrong. */
const tooShort = 4;

export const isWrongPassword = (error: unknown, password: string) =>
  exceptionNames(error).includes('InvalidPasswordError') || password.length <= tooShort;

/** Sends a login to the gateway. The session only starts with `handleLogin`. */
export function useLogin() {
  // not in the cache, which is saved on the device: a customer who first has to complete their data isn't logged in yet
  const [login] = useLoginMutation({ fetchPolicy: 'no-cache' });
  const [isLoggingIn, setLoggingIn] = useState(false);

  /** Throws when the gateway refuses or can't be reached. */
  async function sendLogin(username: string, password: string): Promise<Login> {
    setLoggingIn(true);
    try {
      const token = await pushToken();
      const push = token ? { pushToken: token } : undefined;
      const { data } = await login({ variables: { username, password, push } });
      if (!data?.login) throw new Error('The answer contains no login');
      return data.login;
    } finally {
      setLoggingIn(false);
    }
  }

  return { sendLogin, isLoggingIn };
}
