import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { exceptionNames, graphQLErrors } from '~/client/graphQLErrors';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useChangePasswordMutation } from '~/graphql/consumer/changePassword';
import { useIsShown } from '~/hooks/useIsShown';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { changePasswordSchema } from './changePasswordSchema';

export function useChangePassword() {
  const { back } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const isShown = useIsShown();
  const [changePassword] = useChangePasswordMutation({ fetchPolicy: 'no-cache' });
  const changePasswordForm = useForm({
    resolver: valibotResolver(changePasswordSchema),
    mode: 'onChange',
    defaultValues: { currentPassword: '', newPassword: '', confirmPassword: '' },
  });
  const { formState, handleSubmit, setError } = changePasswordForm;
  const { isDirty, isValid, isSubmitting, errors } = formState;

  async function change(oldPassword: string, newPassword: string) {
    try {
      await changePassword({ variables: { oldPassword, newPassword } });
    } catch (error) {
      if (graphQLErrors(error).length) throw error;
      // perhaps only the answer got lost: then the new password is the one in force
      const isInForce = changePassword({ variables: { oldPassword: newPassword, newPassword } });
      await isInForce.catch(() => Promise.reject(error));
    }
  }

  const onSubmit = handleSubmit(async ({ currentPassword: oldPassword, newPassword }) => {
    if (isSubmitting) return;
    try {
      await change(oldPassword, newPassword);
      showSnackbar(translate('screen.change_password.changed_password'), 'success');
      if (isShown()) back();
    } catch (error) {
      const message = 'common.password_forms.current_password.validation.incorrect';
      if (exceptionNames(error).includes('PasswordNotMatchError'))
        setError('currentPassword', { message }, { shouldFocus: true });
      else showSnackbar(translate('errors.unexpected'), 'danger');
    }
  });

  return {
    changePasswordForm,
    onSubmit,
    isChangingPassword: isSubmitting,
    canSubmit: isDirty && isValid && !errors.currentPassword,
  };
}
