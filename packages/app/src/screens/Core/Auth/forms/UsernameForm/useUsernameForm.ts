import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { masks } from '~/utils/masks';
import { normalizeUsername } from '~/utils/text';
import { useAuth } from '../../AuthProvider';
import { useQuickLogin } from './useQuickLogin';
import { usernameSchema } from './usernameSchema';

export function useUsernameForm() {
  const { checkedUser, isCheckingConsumer, onCheckConsumer } = useAuth();
  const quickLogin = useQuickLogin();
  const usernameForm = useForm({
    resolver: valibotResolver(usernameSchema),
    mode: 'onChange',
    defaultValues: { username: '' },
  });
  const { setValue, handleSubmit } = usernameForm;
  const isValidating = isCheckingConsumer || quickLogin.isLoggingIn;

  // who comes back from a later step finds the name that they came with
  useEffect(() => {
    if (!checkedUser) return;
    const options = { shouldDirty: true, shouldTouch: true, shouldValidate: true };
    setValue('username', masks.username(checkedUser.username), options);
  }, [checkedUser, setValue]);

  return {
    ...quickLogin,
    usernameForm,
    isValidating,
    onSubmit: handleSubmit(({ username }) =>
      isValidating ? undefined : onCheckConsumer(normalizeUsername(username)),
    ),
  };
}
