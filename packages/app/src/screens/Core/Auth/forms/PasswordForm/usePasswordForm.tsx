/*
 * Runs the password step: it validates the input, updates the login stored on the phone, sends the
 * login and acts on the answer. A complete profile finishes the login at once, while an incomplete
 * one first opens a sheet that leads to the profile. Errors end either under the password field or
 * in the general failure message.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { useBottomSheet } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { useApp } from '~/contexts/app/AppProvider';
import { requiresPersonalData } from '~/contexts/app/appType';
import { useBiometric } from '~/hooks/useBiometric';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useRouter } from '~/navigation/useRouter';
import { translate } from '~/i18n/translate';
import { useAuth } from '../../AuthProvider';
import { isWrongPassword, useLogin, type Login } from '~/hooks/useLogin';
import { useFinishLogin } from '../../useFinishLogin';
import { isProfileComplete } from './isProfileComplete';
import { passwordSchema } from './passwordSchema';
import { UpdateSheet } from './UpdateSheet';
import { usernameFound } from './usernameFound';

export function usePasswordForm() {
  const { checkedUser, isAwaited, tellFailure } = useAuth();
  const { configuration } = useApp();
  const { supportBiometric, saveCredential, deleteCredential } = useBiometric();
  const { sendLogin } = useLogin();
  const finishLogin = useFinishLogin();
  const { showBottomSheet, handleCloseBottomSheet } = useBottomSheet();
  const { push, removeFromHistory } = useRouter();
  const passwordForm = useForm({
    resolver: valibotResolver(passwordSchema),
    mode: 'onChange',
    defaultValues: { password: '', useBiometric: false },
  });
  const { handleSubmit, setError } = passwordForm;
  const username = checkedUser?.username ?? '';

  // Leaving the box unticked deletes whatever login is stored, even another customer's. Without
  // biometry the phone's slot isn't touched.
  async function remember(password: string, isWanted: boolean) {
    if (!supportBiometric) return;
    await (isWanted ? saveCredential({ username, password }) : deleteCredential());
  }

  // The answer is only held in this closure until the customer confirms. Closing the sheet drops
  // it, and nobody is logged in.
  function askForMissingData(login: Login) {
    const onConfirm = () => {
      handleCloseBottomSheet();
      // The second argument decides where the finished login leads. The login screen is taken out
      // of the history, so going back from the profile doesn't return to it.
      finishLogin(login, () => {
        push('/my_profile?redirect=config');
        removeFromHistory('auth');
      });
    };
    showBottomSheet({
      title: translate('screen.auth.update_sheet.title'),
      snapPoints: ['90%'],
      content: () => <UpdateSheet onConfirm={onConfirm} />,
    });
  }

  function tellRefusal(error: unknown, password: string) {
    const message = 'common.password_forms.password.validation.invalid';
    if (isWrongPassword(error, password)) setError('password', { message }, { shouldFocus: true });
    else tellFailure();
  }

  const [onSubmit, isLoggingIn] = useOneAtATime(
    handleSubmit(async ({ password, useBiometric: isWanted }) => {
      // Runs before the login is sent, so the slot is updated whether or not the password turns
      // out to be right.
      await remember(password, isWanted);
      try {
        const login = await sendLogin(username, password);
        if (isProfileComplete(login.consumer, requiresPersonalData(configuration))) finishLogin(login);
        else if (isAwaited()) askForMissingData(login);
      } catch (error) {
        tellRefusal(error, password);
      }
    }),
  );

  return {
    passwordForm,
    onSubmit,
    validatedUsername: checkedUser ? usernameFound(checkedUser) : '',
    isLoggingIn,
    hasBiometric: Boolean(supportBiometric),
  };
}
