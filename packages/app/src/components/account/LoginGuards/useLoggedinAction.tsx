import { readSession } from '~/contexts/session/readSession';
import { useRouter } from '~/navigation/useRouter';
import { useBottomSheet } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { loginPath } from './loginPath';

/**
 * The action for a customer who is logged in; everybody else is sent to the login, or asked first whether they want
 * to go there.
 */
export function useLoggedinAction<Arguments extends unknown[], Result>(
  action: (...values: Arguments) => Result,
  withWarning = false,
): (...values: Arguments) => Result | void {
  const { showBottomSheet } = useBottomSheet();
  const { push } = useRouter();

  return (...values) => {
    // asked now: a page has many steppers, and each that watched the cache would slow down every change of it
    if (readSession().isLoggedIn) return action(...values);
    if (!withWarning) return push(loginPath);
    showBottomSheet({
      title: 'component.add_to_cart.login_title',
      snapPoints: ['40%', '80%'],
      content: LoginWarning,
    });
  };
}

function LoginWarning() {
  const { handleCloseBottomSheet } = useBottomSheet();
  const { push } = useRouter();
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
            push(loginPath);
          }}
        >
          component.button.confirm
        </Button>
      </Container>
    </>
  );
}
