import Router from 'next/router';
import { useCallback, useEffect, useState, type PropsWithChildren } from 'react';
import { whenTokensStored } from '~/client/keepTokens';
import { LoginDialog } from '~/components/account/LoginGuards/useOpenLogin.site';
import { loadCode } from '~/utils/loadCode';
import { isForGuests } from '../navigation/privatePages';
import { storePath } from '../navigation/storePaths';
import { usePage } from '../shell/PageContext';
import type { AuthDialog } from './AuthDialog';
import { useAfterLogin } from './useAfterLogin';

const load = async () => (await import('./AuthDialog')).AuthDialog;

/**
 * Opens the login as a dialog over the current page. After the login the page is as it was, and does what the guest
 * wanted. The dialog's code is loaded when it first opens.
 */
export function LoginDialogProvider({ children }: PropsWithChildren) {
  const { slug, route } = usePage();
  /** The page on which the dialog was opened. It closes when the guest goes to another page. */
  const [openedOn, setOpenedOn] = useState<typeof route>();
  const isOpen = openedOn === route;
  const [Dialog, setDialog] = useState<typeof AuthDialog>();
  const setAfterLogin = useAfterLogin();

  const open = useCallback(
    (goOn?: () => void) => {
      // the pages for login and sign-up show these forms themselves
      if (isForGuests(route.name)) return void Router.push(storePath(slug, '/conta/login'));
      setAfterLogin(goOn);
      setOpenedOn(route);
    },
    [route, slug, setAfterLogin],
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
            setAfterLogin(undefined);
            setOpenedOn(undefined);
          }}
          onEnd={async (path) => {
            setOpenedOn(undefined);
            setDialog(undefined); // forgets what was typed
            if (!path) return;
            await whenTokensStored(); // the web server shows customers' pages only to a browser with a token
            void Router.push(storePath(slug, path));
          }}
        />
      )}
    </LoginDialog>
  );
}
