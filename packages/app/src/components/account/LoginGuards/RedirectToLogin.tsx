/*
 * Draws the invitation to log in, either centred in a card or aligned to the left without one.
 * Both forms share `Invitation`, which opens the login; whether the visitor is a guest is for the
 * caller to check.
 */
import type { Space } from '~/theme/styleProps';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { useOpenLogin } from './useOpenLogin';

type RedirectToLoginProps = {
  /**
   * Has an effect only in the card; without it the outer margin is fixed.
   */
  mb?: Space;
  showInCard?: boolean;
};

/** Invites a guest to log in, among the content of a screen. */
export const RedirectToLogin = ({ mb = '32px', showInCard = true }: RedirectToLoginProps) =>
  showInCard ? (
    <Card p="8px" mx="16px" mb={mb}>
      <Invitation isInCard />
    </Card>
  ) : (
    <Container mt="t2">
      <Invitation isInCard={false} />
    </Container>
  );

/**
 * `openLogin` is called without arguments, because its first parameter is the action to go on with
 * and would otherwise receive the press event.
 */
function Invitation({ isInCard }: { isInCard: boolean }) {
  const openLogin = useOpenLogin();
  return (
    <Container alignItems={isInCard ? 'center' : 'flex-start'}>
      <Text
        fontSize="md"
        color="gray.700"
        textAlign={isInCard ? 'center' : 'left'}
        lineHeight={isInCard ? '18px' : '21px'}
        mb={isInCard ? 't2' : 't4'}
      >
        screen.home.description_redirect_to_login
      </Text>
      <Button
        variant="primary"
        size={isInCard ? 'sm' : 'md'}
        width="100%"
        testID="redirectButtonLoginOrRegister"
        accessibilityLabel="screen.home.button_redirect_to_login"
        onPress={() => openLogin()}
      >
        <Text colorScheme="PRIMARY" fontWeight="500" fontSize="md" lineHeight="21px">
          screen.home.button_redirect_to_login
        </Text>
      </Button>
    </Container>
  );
}
