/*
 * One button that logs in through the gateway's real mutation or logs out, depending on the
 * session, so that components can be seen in both states.
 */
import { Button } from '~/components/kit/Button/Button';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useLoginMutation } from '~/graphql/consumer/login';

/** Logs a sample customer in and out. */
export function Session() {
  const { isLoggedIn, consumerData, handleLogin, handleLogout } = useConsumer();
  const [logIn] = useLoginMutation();
  const enter = async () => {
    const variables = { username: '52998224725', password: 'feira123' };
    const login = (await logIn({ variables })).data?.login;
    // Without a consumer in the answer nothing is handed over, and the button goes on offering the
    // login.
    if (login?.consumer) handleLogin(login.accessToken, login.refreshToken.token, login.consumer);
  };
  return (
    <Button mt="t4" onPress={isLoggedIn ? handleLogout : enter}>
      {isLoggedIn ? `Sair (${consumerData?.name})` : 'Entrar'}
    </Button>
  );
}
