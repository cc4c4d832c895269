import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { exceptionNames } from '~/client/graphQLErrors';
import { useBottomSheet } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { useApp } from '~/contexts/app/AppProvider';
import { asksPeople } from '~/contexts/app/appType';
import { useBiometric } from '~/hooks/useBiometric';
import { useRouter } from '~/navigation/useRouter';
import { translate } from '~/i18n/translate';
import { useAuth } from '../../AuthProvider';
import { useLogin, type Login } from '~/hooks/useLogin';
import { useFinishLogin } from '../../useFinishLogin';
import { isProfileComplete } from './isProfileComplete';
import { passwordSchema } from './passwordSchema';
import { UpdateSheet } from './UpdateSheet';
import { usernameFound } from './usernameFound';

/** Nobody has a password this short, so whatever failed, it was wrong too. */
const tooShort = 4;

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
  const { handleSubmit, setError, formState } = passwordForm;
  const username = checkedUser?.username ?? '';

  async function remember(password: string, isWanted: boolean) {
    if (!supportBiometric) return;
    await (isWanted ? saveCredential({ username, password }) : deleteCredential());
  }

  function askForMissingData(login: Login) {
    const onConfirm = () => {
      handleCloseBottomSheet();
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
    const isWrong = exceptionNames(error).includes('InvalidPasswordError') || password.length <= tooShort;
    const message = 'common.password_forms.password.validation.invalid';
    if (isWrong) setError('password', { message }, { shouldFocus: true });
    else tellFailure();
  }

  const onSubmit = handleSubmit(async ({ password, useBiometric: isWanted }) => {
    if (formState.isSubmitting) return;
    await remember(password, isWanted);
    try {
      const login = await sendLogin(username, password);
      if (isProfileComplete(login.consumer, asksPeople(configuration))) finishLogin(login);
      else if (isAwaited()) askForMissingData(login);
    } catch (error) {
      tellRefusal(error, password);
    }
  });

  return {
    passwordForm,
    onSubmit,
    validatedUsername: checkedUser ? usernameFound(checkedUser) : '',
    isLoggingIn: formState.isSubmitting,
    hasBiometric: Boolean(supportBiometric),
  };
}
