/*
 * Lays out the settings in two panels: the upper one has the customer's data and rows, or a way to
 * log in, and the lower one has the rows for everybody. `useConfigMenu` supplies the rows and
 * remembers which terms are open. A row for terms sets `termsToShow`, which opens the matching
 * sheet at the end of the screen, and closing that sheet clears it through `onCloseTerms`. Login
 * state comes from the session, so a logout redraws this same screen for a guest.
 */
import { StyleSheet } from 'react-native';
import { RedirectToLogin } from '~/components/account/LoginGuards/RedirectToLogin';
import { TermsConditionsBottomSheet } from '~/components/account/TermsConditionsBottomSheet/TermsConditionsBottomSheet';
import { Screen } from '~/components/frame/Screen/Screen';
import { Button } from '~/components/kit/Button/Button';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { VersionTag } from '~/components/kit/VersionTag/VersionTag';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { radius, space } from '~/theme/tokens';
import { Menu } from './Menu';
import { useConfigMenu } from './useConfigMenu';

/** The settings: the customer's data, the tutorial, the contacts and the terms. */
export function Config() {
  const { isLoggedIn, handleLogout } = useConsumer();
  const { consumerMenu, generalMenu, termsToShow, onCloseTerms } = useConfigMenu();
  // Both sheets stay mounted, and `termsToShow` equals at most one origin, so they can't be open
  // together. `agreementRequired` is false because the terms are only being read again.
  // `mt="auto"` on the lower panel takes up the free height and pushes it to the bottom when the
  // content is short.
  return (
    <Screen
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
      ScrollViewProps={{ contentContainerStyle: styles.content }}
    >
      {isLoggedIn ? (
        <Panel>
          <ConsumerInfo />
          <Menu options={consumerMenu} />
        </Panel>
      ) : (
        <Panel p="t4">
          <Text fontWeight="600">screen.config.not_logged</Text>
          <RedirectToLogin showInCard={false} />
        </Panel>
      )}
      <Panel mt="auto">
        <Menu options={generalMenu} />
      </Panel>
      {isLoggedIn && (
        <Button variant="cancel" testID="logout_button" needsLook onPress={() => void handleLogout()}>
          screen.config.log_out_button
        </Button>
      )}
      <VersionTag styles={{ color: 'gray.600' }} />
      {(['club', 'ecommerce'] as const).map((origin) => (
        <TermsConditionsBottomSheet
          key={origin}
          origin={origin}
          agreementRequired={false}
          hasTermsToAccept={termsToShow === origin}
          onClose={() => onCloseTerms(origin)}
        />
      ))}
    </Screen>
  );
}

/**
 * The props come last, so a caller can override these defaults. A `style` passed in would replace
 * the whole style here, including the clipping at the rounded corners.
 */
const Panel = (props: ContainerProps) => (
  <Container bg="backgroundDefault" borderRadius={radius.panel} style={styles.panel} {...props} />
);

/**
 * Name and email are each left out when missing, so incomplete data leaves no blank line. Both are
 * the customer's own words and not keys of texts, hence `raw`.
 */
function ConsumerInfo() {
  const { consumerData } = useConsumer();
  return (
    <Container bg="client.primaryLight.backgroundColor" p="t4">
      {consumerData?.name ? (
        <Text raw fontSize="lg" fontWeight="600" color="client.primaryLight.color">
          {consumerData.name.toUpperCase()}
        </Text>
      ) : null}
      {consumerData?.email ? (
        <Text raw color="client.primaryLight.color">
          {consumerData.email}
        </Text>
      ) : null}
    </Container>
  );
}

/**
 * `flexGrow` stretches the content to at least the height of the screen; without it the automatic
 * margin of the lower panel would have no space to fill.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: space.t4, padding: space.t4 },
  panel: { overflow: 'hidden' },
});
