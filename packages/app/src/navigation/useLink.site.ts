import { createContext, useContext } from 'react';
import type { RouteName } from './routeNames';

type Addresses = (route: RouteName, params?: object) => string | undefined;

/** The addresses of the routes at the page's store. */
export const SiteAddresses = createContext<Addresses>(() => undefined);

export const useLink = (...target: Parameters<Addresses>): { href?: string } => {
  const href = useContext(SiteAddresses)(...target);
  return href ? { href } : {};
};
