import { createContext, useContext } from 'react';
import type * as app from './useOpenLogin';

/** Opens the login over the page. */
export const LoginDialog = createContext<ReturnType<typeof app.useOpenLogin>>(() => {});

export const useOpenLogin: typeof app.useOpenLogin = () => useContext(LoginDialog);
