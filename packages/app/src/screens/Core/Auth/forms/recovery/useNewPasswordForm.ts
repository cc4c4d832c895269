import { valibotResolver } from '@hookform/resolvers/valibot';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useSnackBar } from '../../../../../components/SnackBar/useSnackBar';
import { useNavigator } from '../../../../../hooks/useNavigator';
import { translate } from '../../../../../i18n/translate';
import { useAuth } from '../../AuthProvider';
import { useFinishLogin, useLogin } from '../../useLogin';
import { newPasswordSchema } from './newPasswordSchema';

export function useNewPasswordForm() {
  const { checkedUser, selectedRecoveryChannel, changePassword } = useAuth();
  const { back } = useNavigator();
  const { sendLogin } = useLogin();
  const finishLogin = useFinishLogin();
  const { showSnackbar } = useSnackBar();
  const [isChanged, setChanged] = useState(false);
  const newPasswordForm = useForm({
    resolver: valibotResolver(newPasswordSchema),
    mode: 'onChange',
    defaultValues: { newPassword: '', confirmPassword: '' },
  });
  const { handleSubmit, formState } = newPasswordForm;

  const onSubmit = handleSubmit(async ({ newPassword }) => {
    if (formState.isSubmitting) return;
    try {
      // the code is good for one change: when only the login failed, only the login is tried again
      if (!isChanged) await changePassword(selectedRecoveryChannel, newPassword);
      setChanged(true);
      finishLogin(await sendLogin(checkedUser?.username ?? '', newPassword), back);
    } catch {
      showSnackbar(translate('errors.unexpected'), 'danger');
    }
  });

  return { newPasswordForm, onSubmit, isChangingPassword: formState.isSubmitting, isChanged };
}
