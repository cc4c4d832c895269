import type { ResultOf } from 'gql.tada';
import { useState } from 'react';
import { exceptionNames } from '~/client/graphQLErrors';
import { useLoginMutation, type LOGIN_MUTATION } from '~/graphql/consumer/login';
import { pushToken } from '~/platform/pushToken';

export type Login = NonNullable<ResultOf<typeof LOGIN_MUTATION>['login']>;

/** Nobody has a password this short, so whatever failed, it was wrong too. */
const tooShort = 4;

export const isWrongPassword = (error: unknown, password: string) =>
  exceptionNames(error).includes('InvalidPasswordError') || password.length <= tooShort;

/** Asks the gateway to log a customer in. The session begins with `handleLogin`. */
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
