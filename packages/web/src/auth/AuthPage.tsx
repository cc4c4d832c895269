import { whenTokensStored } from '~/client/keepTokens';
import { replacePage } from '../navigation/scrollPlace';
import { storePath } from '../navigation/storePaths';
import { PagePanel } from '../pages/PagePanel';
import { usePage } from '../shell/PageContext';
import { AuthForms } from './AuthForms';
import { RecoveryPage } from './RecoveryPage';
import { useConfirmGoingBack, useConfirmLeaving } from './useConfirmLeaving';
import { useWebAuth, WebAuthProvider } from './WebAuthProvider';

/** Login and sign-up as pages. A guest who was redirected here from a customer's page (`next`) then goes there. */
export function AuthPage() {
  const { slug, route } = usePage();
  const { form, user, email, next } = route.params;
  if (form === 'recovery') return <RecoveryPage />;

  const goOn = async (path = next) => {
    await whenTokensStored(); // the web server shows customers' pages only to a browser with a token
    replacePage(storePath(slug, path));
  };
  return (
    <WebAuthProvider
      page={route.name === 'register' ? 'register' : 'login'}
      givenName={user ?? email}
      onEnd={goOn}
    >
      <AuthPanel />
    </WebAuthProvider>
  );
}

function AuthPanel() {
  const { title, onBack, activeAuthForm } = useWebAuth();
  useConfirmLeaving(activeAuthForm === 'register');
  useConfirmGoingBack(activeAuthForm === 'register');
  return (
    <PagePanel isForm title={title} onBack={onBack}>
      <AuthForms />
    </PagePanel>
  );
}
