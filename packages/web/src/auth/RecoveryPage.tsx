/*
 * Runs the app's own recovery forms in a web page panel and starts them with the login name from
 * the address.
 */
import { useEffect, useEffectEvent } from 'react';
import { textOf } from '~/components/kit/Text/Text';
import { AuthProvider, useAuth } from '~/screens/Core/Auth/AuthProvider';
import { forms } from '~/screens/Core/Auth/forms';
import { PagePanel } from '../pages/PagePanel';
import { usePage } from '../shell/PageContext';

/** Leads to a new password, with the app's own forms. */
export const RecoveryPage = () => (
  <AuthProvider>
    <PagePanel isForm title={textOf('screen.web.password_recovery.title')}>
      <Recovery />
    </PagePanel>
  </AuthProvider>
);

function Recovery() {
  const { user } = usePage().route.params;
  const { activeForm, onCheckConsumer } = useAuth();
  // Without a `user` nothing is checked. The effect below depends on `user` alone, so a new
  // `onCheckConsumer` doesn't repeat the check.
  const begin = useEffectEvent(() => void (user && onCheckConsumer(user)));
  useEffect(() => begin(), [user]);

  const Form = forms[activeForm];
  return <Form />;
}
