/*
 * Fills a whole screen with an invitation to log in: a card with an icon and a text, and below it
 * a bar with the login button. It keeps no state and doesn't look at the session, so the caller
 * decides when to show it.
 */
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { Screen, type ScreenProps } from '~/components/frame/Screen/Screen';
import { Text } from '~/components/kit/Text/Text';
import { useHeaderColors } from '~/theme/colorScheme';
import { pageValue } from '~/theme/pageValue';
import { useOpenLogin } from './useOpenLogin';

/** Shown to guests in place of a screen for logged-in customers. */
export function NotLoggedInScreen({ bgStatusBar, noScroll }: Pick<ScreenProps, 'bgStatusBar' | 'noScroll'>) {
  const openLogin = useOpenLogin();
  // Used for the status bar when the caller gives no colour of its own.
  const { backgroundColor } = useHeaderColors();
  // `flexGrow` lets short content fill the scroll view. The first container then takes the spare
  // height and pushes the login bar down.
  return (
    <Screen
      noScroll={noScroll}
      bgStatusBar={bgStatusBar ?? backgroundColor}
      noScrollContentPadding="t0"
      ScrollViewProps={{ contentContainerStyle: { flexGrow: 1, padding: 0 } }}
    >
      <Container flex={1} p="t4">
        <Card p="16px" mb="t4" flexDirection="row" alignItems="center" justifyContent="center">
          <AwesomeIcon icon="user-large" size="5xl" color="client.secondary.backgroundColor" />
          <Text flex={1} ml="t5" fontSize="md" color="gray.700" lineHeight="21px">
            screen.home.description_redirect_to_login
          </Text>
        </Card>
      </Container>
      <Container bg={pageValue('--login-bar', 'white')} p="t4">
        <Button color="client.secondary.color" onPress={() => openLogin()}>
          screen.order_history.login
        </Button>
      </Container>
    </Screen>
  );
}
