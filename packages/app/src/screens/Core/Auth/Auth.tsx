/*
 * Draws the login as a logo above a white panel that holds the current form. AuthProvider has to
 * surround AuthPanel, because the panel reads the name of the active form from its context and
 * looks up the component for it. A form that sets another active form thereby replaces the panel's
 * content without leaving the screen. When the connection is lost, a notice takes the place of the
 * whole layout.
 */
import { PixelRatio, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Container } from '~/components/kit/Container/Container';
import { NoConnection } from '~/components/kit/NoConnection/NoConnection';
import { Screen } from '~/components/frame/Screen/Screen';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { Icons } from '~/resources/icons/Icons';
import { useHeaderColors } from '~/theme/colorScheme';
import { radius, space } from '~/theme/tokens';
import { AuthProvider, useAuth } from './AuthProvider';
import { forms } from './forms';

const { splash: Logo } = Icons;

/** The login. Afterwards the customer returns to the screen that asked for it. */
export const AuthScreen = () => (
  <AuthProvider>
    <AuthPanel />
  </AuthProvider>
);

function AuthPanel() {
  // The capital letter matters: JSX treats a lowercase name as a built-in element, not as this
  // variable.
  const Form = forms[useAuth().activeForm];
  // Compared with false, so a state that isn't known yet counts as online and shows no notice.
  const isOffline = useConnection().isOnline === false;
  const { bottom } = useSafeAreaInsets();
  const pair = useHeaderColors();
  // A window 390 wide with a pixel ratio of 3 gives 390 / 2 * 0.65 / 3 = 42.25 as the least height
  // of the logo's box.
  const smallestLogo = ((useWindowDimensions().width / 2) * 0.65) / PixelRatio.get();

  return (
    <>
      {isOffline && <NoConnection headerColor={pair.backgroundColor} />}
      {/* hidden while the phone is offline, but not removed: the forms keep what was typed */}
      <Container flex={1} display={isOffline ? 'none' : 'flex'}>
        <Screen
          checkConnection={false}
          wrapSafeArea={false}
          backgroundColor={pair.backgroundColor}
          bgStatusBar={pair.backgroundColor}
          ScrollViewProps={{ bounces: false, contentContainerStyle: styles.content }}
        >
          <Container
            flexGrow={1}
            flexBasis={0}
            minHeight={smallestLogo}
            width={256}
            alignSelf="center"
            my={50}
            mx={24}
          >
            {/* absolute, so that the logo shrinks when a long form needs the space */}
            <Container position="absolute" width="100%" height="100%">
              <Logo width="100%" height="100%" color={pair.color} />
            </Container>
          </Container>
          <Container bg="white" p="t4" pb={Math.max(bottom, space.t4)} style={styles.panel}>
            <Form />
          </Container>
        </Screen>
      </Container>
    </>
  );
}

/**
 * The content grows to the height of the screen, so with a short form the logo's box takes the
 * free space and the panel sits at the bottom. That is why only its upper corners are round.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 0, paddingHorizontal: space.t4 },
  panel: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    borderTopLeftRadius: radius.panel,
    borderTopRightRadius: radius.panel,
  },
});
