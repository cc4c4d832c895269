/*
 * Shows guests a short text with a login button, and renders nothing once the customer is logged
 * in. Text and button follow the header's color scheme, with the button in the secondary variant
 * on a primary header and in the primary one otherwise.
 */
import { useOpenLogin } from '~/components/account/LoginGuards/useOpenLogin';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useTheme } from '~/theme/ThemeContext';

/** Invites a guest to log in, in the header. */
export function RedirectToLogin() {
  const { isLoggedIn } = useConsumer();
  const { colorScheme } = useTheme().components.header;
  // Called without arguments below, so the press event is not passed on to it.
  const openLogin = useOpenLogin();
  if (isLoggedIn) return null;
  return (
    <Container colorScheme={colorScheme} px="t4" py="t2" gap="t2">
      <Text colorScheme={colorScheme} textAlign="center">
        screen.home.description_redirect_to_login
      </Text>
      <Button
        size="sm"
        variant={colorScheme === 'PRIMARY' ? 'secondary' : 'primary'}
        testID="redirectButtonLoginOrRegister"
        onPress={() => openLogin()}
      >
        screen.home.button_redirect_to_login
      </Button>
    </Container>
  );
}
