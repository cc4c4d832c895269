/*
 * Shows the password form to a logged-in customer and the login notice to a guest. The form's
 * state, its validation and the request live in `useChangePassword`; this component only binds the
 * fields and the button to them. The last field and the button share one `onSubmit`, so both ways
 * of sending follow the same path.
 */
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { NewPasswordFields } from '~/components/account/NewPassword/NewPasswordFields';
import { PasswordRules } from '~/components/account/NewPassword/PasswordRules';
import { Screen } from '~/components/frame/Screen/Screen';
import { Button } from '~/components/kit/Button/Button';
import { PasswordField } from '~/components/kit/PasswordField/PasswordField';
import { Text } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { textsIn } from '~/i18n/textsIn';
import { useChangePassword } from './useChangePassword';

const texts = textsIn('common.password_forms');
const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;

/** Changes the password of a customer who knows the current one. */
export const ChangePassword = () =>
  useConsumer().isLoggedIn ? <PasswordForm /> : <NotLoggedInScreen {...statusBar} />;

/**
 * Kept apart from the guard, so that the form and its hooks exist only while the customer is
 * logged in.
 */
function PasswordForm() {
  const { changePasswordForm: form, onSubmit, isChangingPassword, canSubmit } = useChangePassword();
  // An edit of the current password validates the new one again, because the rule that the two
  // must differ reports its error on `newPassword`. Without this, that error would stay or be
  // missing until the new password itself was edited. An empty new password is skipped, so that it
  // isn't reported as required before the customer gets there.
  return (
    <Screen {...statusBar} backgroundColor="white">
      <Text fontSize="md" textAlign="center" alignSelf="center" maxWidth={250} mb="t5">
        screen.change_password.subtitle
      </Text>
      <PasswordField
        control={form.control}
        name="currentPassword"
        label={texts('current_password.label')}
        autoComplete="current-password"
        returnKeyType="next"
        submitBehavior="submit"
        onChangeText={() => form.getValues('newPassword') && void form.trigger('newPassword')}
        onSubmitEditing={() => form.setFocus('newPassword')}
      />
      <NewPasswordFields
        form={form}
        first={{ name: 'newPassword', label: texts('new_password.label') }}
        second={{ name: 'confirmPassword', label: texts('confirm_password.label') }}
        onSubmit={onSubmit}
      />
      <PasswordRules />
      <Button disabled={!canSubmit} loading={isChangingPassword} onPress={onSubmit}>
        screen.change_password.button_label
      </Button>
    </Screen>
  );
}
