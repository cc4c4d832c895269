import { useLayoutEffect, useRef, useState } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { translate } from '~/i18n/translate';
import { useNavigation } from '~/navigation/library';

export type FormKey =
  | 'usernameForm'
  | 'passwordForm'
  | 'passwordRecoveryMethodForm'
  | 'passwordRecoveryConfirmMethodForm'
  | 'storeContacts'
  | 'confirmTokenForm'
  | 'newPasswordForm';

/** The form that the login shows. Late answers to a form change nothing once the customer has left it. */
export function useActiveForm(first: FormKey) {
  const navigation = useNavigation();
  const { showSnackbar } = useSnackBar();
  const [activeForm, onChangeActiveForm] = useState(first);

  const shown = useRef(activeForm);
  useLayoutEffect(() => void (shown.current = activeForm));

  /** Whether the customer is still on the form that sent the request. */
  const isAwaited = () => navigation.isFocused() && shown.current === activeForm;

  return {
    activeForm,
    onChangeActiveForm,
    isAwaited,
    goOn(next: FormKey) {
      if (isAwaited()) onChangeActiveForm(next);
    },
    tellFailure() {
      if (isAwaited()) showSnackbar(translate('errors.unexpected'), 'danger');
    },
  };
}
