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

/** Which form stands in the panel. A customer who goes away from it has changed their mind about what it asked for. */
export function useActiveForm(first: FormKey) {
  const navigation = useNavigation();
  const { showSnackbar } = useSnackBar();
  const [activeForm, onChangeActiveForm] = useState(first);

  const shown = useRef(activeForm);
  useLayoutEffect(() => void (shown.current = activeForm));

  /** For an answer that took its time: whether the customer still stands where the calling form asked. */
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
