/*
 * Changes the password and then logs in with it, as one submit that can be repeated. The validated
 * form supplies the password, the auth context the user and the channel whose code was confirmed.
 * The flag isChanged records that the first half has succeeded and is handed to the form, which
 * locks its fields.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useNavigator } from '~/navigation/useNavigator';
import { useAuth } from '../../AuthProvider';
import { useLogin } from '~/hooks/useLogin';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useFinishLogin } from '../../useFinishLogin';
import { newPasswordSchema } from './newPasswordSchema';

export function useNewPasswordForm() {
  const { checkedUser, selectedRecoveryChannel, changePassword, tellFailure } = useAuth();
  const { back } = useNavigator();
  const { sendLogin } = useLogin();
  const finishLogin = useFinishLogin();
  const [isChanged, setChanged] = useState(false);
  // With criteriaMode 'all' a field keeps all the rules it breaks, not just the first one.
  const newPasswordForm = useForm({
    resolver: valibotResolver(newPasswordSchema),
    mode: 'onChange',
    criteriaMode: 'all',
    defaultValues: { newPassword: '', confirmPassword: '' },
  });

  const [onSubmit, isChangingPassword] = useOneAtATime(
    newPasswordForm.handleSubmit(async ({ newPassword }) => {
      try {
        // the code works only once: if the login alone has failed, only the login is repeated
        if (!isChanged) await changePassword(selectedRecoveryChannel, newPassword);
        // Has to stand between the two requests: set earlier, a failed change would be skipped on
        // the next try; set after the login, a failed login would send the used code again.
        setChanged(true);
        // Logs in under the name that was checked at the start, and passes back as the way to
        // leave the login.
        finishLogin(await sendLogin(checkedUser?.username ?? '', newPassword), back);
      } catch {
        tellFailure();
      }
    }),
  );

  return { newPasswordForm, onSubmit, isChangingPassword, isChanged };
}
