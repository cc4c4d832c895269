import { useEffect } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { translate } from '~/i18n/translate';
import { AppEvents, Emitter } from '~/utils/emitter';

/** Tells the customer when the gateway has ended their session, because their last tap was lost with it. */
export function useTellSessionEnd() {
  const { showSnackbar } = useSnackBar();
  useEffect(
    () => Emitter.on(AppEvents.onSessionEnd, () => showSnackbar(translate('errors.session_end'), 'warning')),
    [showSnackbar],
  );
}
