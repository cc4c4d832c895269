/*
 * Validates the password, sends it with the name from `WebAuthProvider`, and passes the session to
 * `onSignedIn`. A wrong password is shown at the field, any other failure in a snack bar.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { useFreshMessages } from '~/hooks/useFreshMessages';
import { isWrongPassword, useLogin } from '~/hooks/useLogin';
import { passwordSchema } from '~/screens/Core/Auth/forms/PasswordForm/passwordSchema';
import { useWebAuth } from '../WebAuthProvider';

const schema = v.object({ password: passwordSchema.entries.password });

export function useWebPasswordForm() {
  const { username, watchStep, onSignedIn, tellFailure } = useWebAuth();
  const { sendLogin } = useLogin();
  const { control, formState, handleSubmit, setError } = useForm({
    resolver: valibotResolver(schema),
    mode: 'onChange',
    defaultValues: { password: '' },
  });

  const onSubmit = useFreshMessages(
    handleSubmit(async ({ password }) => {
      // Enter in the field can call this again during a login; this stops a second request.
      if (formState.isSubmitting) return;
      // Must come before the request, since it remembers the step that the answer belongs to.
      const isAwaited = watchStep();
      try {
        const session = await sendLogin(username, password);
        if (isAwaited()) onSignedIn(session);
      } catch (error) {
        // A customer who has gone back shouldn't get an error about a step they have left.
        if (!isAwaited()) return;
        const message = 'component.web.forms.auth.login.password.password_field.validation.invalid';
        if (isWrongPassword(error, password)) setError('password', { message }, { shouldFocus: true });
        else tellFailure();
      }
    }),
  );

  return { control, formState, onSubmit };
}
