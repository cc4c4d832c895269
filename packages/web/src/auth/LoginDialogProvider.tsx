import Router from 'next/router';
import { useCallback, useEffect, useState, type PropsWithChildren } from 'react';
import { whenTokensStored } from '~/client/keepTokens';
import { LoginDialog } from '~/components/account/LoginGuards/useOpenLogin.site';
import { loadCode } from '~/utils/loadCode';
import { isForGuests } from '../navigation/privatePages';
import { storePath } from '../navigation/storePaths';
import { usePage } from '../shell/PageContext';
import type { AuthDialog } from './AuthDialog';
import { useWish } from './useWish';

const load = async () => (await import('./AuthDialog')).AuthDialog;

/**
 * The login over whatever page a guest is on. Its code comes when it is first opened. Afterwards the page is as it was,
 * and what the guest had wanted happens.
 */
export function LoginDialogProvider({ children }: PropsWithChildren) {
  const { slug, route } = usePage();
  /** The page that it stands over, and goes with. */
  const [openedOn, setOpenedOn] = useState<typeof route>();
  const isOpen = openedOn === route;
  const [Dialog, setDialog] = useState<typeof AuthDialog>();
  const setWish = useWish();

  const open = useCallback(
    (goOn?: () => void) => {
      // these pages ask for the login themselves
      if (isForGuests(route.name)) return void Router.push(storePath(slug, '/conta/login'));
      setWish(goOn);
      setOpenedOn(route);
    },
    [route, slug, setWish],
  );

  useEffect(() => {
    if (isOpen) return loadCode(load, (loaded) => setDialog(() => loaded));
  }, [isOpen]);

  return (
    <LoginDialog value={open}>
      {children}
      {Dialog && (
        <Dialog
          open={isOpen}
          onDismiss={() => {
            setWish();
            setOpenedOn(undefined);
          }}
          onEnd={async (path) => {
            setOpenedOn(undefined);
            setDialog(undefined); // with all that was typed
            if (!path) return;
            await whenTokensStored(); // the web server shows a customer's page to nobody else
            void Router.push(storePath(slug, path));
          }}
        />
      )}
    </LoginDialog>
  );
}
