/*
 * Joins the typed login name and the biometric login for the first form. A submitted name is
 * validated, normalized and passed to the provider's look-up.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { masks } from '~/utils/masks';
import { normalizeUsername } from '~/utils/text';
import { useAuth } from '../../AuthProvider';
import { useQuickLogin } from './useQuickLogin';
import { usernameSchema } from './usernameSchema';

export function useUsernameForm() {
  const { checkedUser, isCheckingConsumer, onCheckConsumer } = useAuth();
  // Merely using this hook may open the phone's prompt, as it starts by itself.
  const quickLogin = useQuickLogin();
  const usernameForm = useForm({
    resolver: valibotResolver(usernameSchema),
    mode: 'onChange',
    // filled in again when the customer returns from a later form
    defaultValues: { username: masks.username(checkedUser?.username ?? '') },
  });
  // While a stored login is being sent, a typed name isn't looked up.
  const isValidating = isCheckingConsumer || quickLogin.isLoggingIn;

  return {
    ...quickLogin,
    usernameForm,
    isValidating,
    onSubmit: usernameForm.handleSubmit(({ username }) =>
      isValidating ? undefined : onCheckConsumer(normalizeUsername(username)),
    ),
  };
}
