import { useEffect } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { translate } from '~/i18n/translate';
import { AppEvents, Emitter } from '~/utils/emitter';

/** The gateway no longer knows the customer: what they have just tapped was lost, and they are told why. */
export function useTellSessionEnd() {
  const { showSnackbar } = useSnackBar();
  useEffect(
    () => Emitter.on(AppEvents.onSessionEnd, () => showSnackbar(translate('errors.session_end'), 'warning')),
    [showSnackbar],
  );
}
