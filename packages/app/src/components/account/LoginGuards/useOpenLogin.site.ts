import { createContext, useContext } from 'react';
import type { useOpenLogin as OfApp } from './useOpenLogin';

/** Opens the login over the page. */
export const LoginDialog = createContext<ReturnType<typeof OfApp>>(() => {});

export const useOpenLogin: typeof OfApp = () => useContext(LoginDialog);
