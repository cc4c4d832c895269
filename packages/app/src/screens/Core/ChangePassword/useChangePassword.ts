/*
 * Holds the form for a password change and sends it to the gateway. A valid submit goes through
 * `change`, which hands `changeOnce` both the mutation and a way to find out whether the new
 * password is already in place. Success shows a message and leaves the screen; a wrong current
 * password becomes an error of its field, and other failures become a snackbar.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { changeOnce } from '~/client/changeOnce';
import { exceptionNames } from '~/client/graphQLErrors';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useChangePasswordMutation } from '~/graphql/consumer/changePassword';
import { useIsShown } from '~/hooks/useIsShown';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { changePasswordSchema } from './changePasswordSchema';

const isWrongPassword = (error: unknown) => exceptionNames(error).includes('PasswordNotMatchError');

export function useChangePassword() {
  const { back } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const isShown = useIsShown();
  const [changePassword] = useChangePasswordMutation({ fetchPolicy: 'no-cache' });
  const changePasswordForm = useForm({
    resolver: valibotResolver(changePasswordSchema),
    mode: 'onChange',
    criteriaMode: 'all',
    defaultValues: { currentPassword: '', newPassword: '', confirmPassword: '' },
  });
  const { formState, handleSubmit, setError } = changePasswordForm;
  // React Hook Form tracks only the parts of `formState` that are read during render, so these
  // reads are what keep `canSubmit` current.
  const { isDirty, isValid, errors } = formState;

  const change = (oldPassword: string, newPassword: string) =>
    changeOnce<unknown>({
      name: `password ${newPassword}`,
      send: (context) => changePassword({ variables: { oldPassword, newPassword }, context }),
      // replacing the new password by itself works only if it is the current one already
      find: () =>
        changePassword({ variables: { oldPassword: newPassword, newPassword } }).catch((error: unknown) => {
          // A refusal here means that the new password isn't the current one, so the lookup
          // resolves to undefined. Other errors say nothing about the password and are passed on.
          if (!isWrongPassword(error)) throw error;
        }),
    });

  const [onSubmit, isChangingPassword] = useOneAtATime(
    handleSubmit(async ({ currentPassword: oldPassword, newPassword }) => {
      try {
        await change(oldPassword, newPassword);
        showSnackbar(translate('screen.change_password.changed_password'), 'success');
        // The customer may have left during the request, and going back then would close a
        // different screen.
        if (isShown()) back();
      } catch (error) {
        const message = 'common.password_forms.current_password.validation.incorrect';
        // Only the gateway can tell that the current password is wrong, so the schema can't report
        // it. The error also turns `canSubmit` false, which stops the same password from being
        // sent again unedited.
        if (isWrongPassword(error)) setError('currentPassword', { message }, { shouldFocus: true });
        else showSnackbar(translate('errors.unexpected'), 'danger');
      }
    }),
  );

  return {
    changePasswordForm,
    onSubmit,
    isChangingPassword,
    canSubmit: isDirty && isValid && !errors.currentPassword,
  };
}
