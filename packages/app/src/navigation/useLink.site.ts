import { createContext, useContext } from 'react';
import type * as app from './useLink';

type Addresses = (...target: Parameters<typeof app.useLink>) => string | undefined;

/** Gives the address of a route in the page's store. */
export const SiteAddresses = createContext<Addresses>(() => undefined);

export const linkTo = (href?: string): app.LinkProps => (href ? { href, role: 'link' } : {});

export const useLink: typeof app.useLink = (...target) => linkTo(useContext(SiteAddresses)(...target));
