/*
 * Shows the profile form to customers who are logged in and a substitute screen to all others. The
 * form's state comes from useMyProfile and is handed to ConsumerFields, while DeleteAccount works
 * independently of it. The buttons at the bottom appear only while the form has unsaved changes.
 */
import { ConsumerFields } from '~/components/account/ConsumerForm/ConsumerFields';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { useRedirectToLogin } from '~/components/account/LoginGuards/useRedirectToLogin';
import { Screen } from '~/components/frame/Screen/Screen';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useNavigator } from '~/navigation/useNavigator';
import { DeleteAccount } from './DeleteAccount';
import { useMyProfile } from './useMyProfile';

/**
 * Shared by both branches, so the status bar keeps its colour when the login state changes.
 */
const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;

/** Lets customers correct their personal data. */
export function MyProfile() {
  const { isLoggedIn } = useConsumer();
  // Called before the branch below, since hooks have to run in the same order on every render.
  useRedirectToLogin();
  // unmounted at the logout, so that the next customer sees nothing of the last one's
  return isLoggedIn ? <OwnProfile /> : <NotLoggedInScreen {...statusBar} />;
}

/**
 * A component of its own, so that its hooks, and the form state in them, live only as long as the
 * login.
 */
function OwnProfile() {
  const { form, onSave } = useMyProfile();
  // Cancelling just leaves the screen; nothing is sent and the form isn't reset here.
  const { back } = useNavigator();
  return (
    <Screen {...statusBar} backgroundColor="white">
      <Text fontSize="md" textAlign="center" mb="t3">
        screen.my_profile.message
      </Text>
      <ConsumerFields form={form} showTitle={false} />
      <DeleteAccount />
      {form.isDirty && (
        <Container flexDirection="row" gap="t2" mt="t2">
          <Button flex={1} variant="cancel" onPress={back}>
            component.button.cancel
          </Button>
          <Button flex={1} disabled={!form.isValid} loading={form.isSubmitting} onPress={onSave}>
            component.button.save
          </Button>
        </Container>
      )}
    </Screen>
  );
}
