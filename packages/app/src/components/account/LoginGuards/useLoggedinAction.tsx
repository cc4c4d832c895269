import { useLayoutEffect, useRef } from 'react';
import { readSession } from '~/contexts/session/readSession';
import { useBottomSheet } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { useOpenLogin } from './useOpenLogin';

/**
 * Wraps an action that only logged-in customers may run. A guest is sent to the login in its place; `withWarning` asks
 * them first.
 */
export function useLoggedinAction<Arguments extends unknown[], Result>(
  action: (...values: Arguments) => Result,
  withWarning = false,
): (...values: Arguments) => Result | void {
  const { showBottomSheet } = useBottomSheet();
  const openLogin = useOpenLogin();
  // after the login the latest action has to run: the one that the guest pressed doesn't know the customer
  const latest = useRef(action);
  useLayoutEffect(() => void (latest.current = action));

  return (...values) => {
    // The session is read when the action is called. A page has many steppers, and if each of them watched the session,
    // every change of the cache would become slow.
    if (readSession().isLoggedIn) return action(...values);
    const logIn = () => openLogin(() => latest.current(...values));
    if (!withWarning) return logIn();
    showBottomSheet({
      title: 'component.add_to_cart.login_title',
      snapPoints: ['40%', '80%'],
      content: () => <LoginWarning onConfirm={logIn} />,
    });
  };
}

function LoginWarning({ onConfirm }: { onConfirm: () => void }) {
  const { handleCloseBottomSheet } = useBottomSheet();
  return (
    <>
      <Text fontSize="md" mb="t4">
        component.add_to_cart.login_message
      </Text>
      <Container flexDirection="row" justifyContent="space-between" gap="t2">
        <Button variant="cancel" testID="cancel" onPress={handleCloseBottomSheet}>
          component.button.cancel
        </Button>
        <Button
          testID="login"
          onPress={() => {
            handleCloseBottomSheet();
            onConfirm();
          }}
        >
          component.button.confirm
        </Button>
      </Container>
    </>
  );
}
