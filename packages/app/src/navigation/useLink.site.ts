import { createContext, useContext } from 'react';
import type { LinkProps, useLink as OfApp } from './useLink';

type Addresses = (...target: Parameters<typeof OfApp>) => string | undefined;

/** Gives the address of a route in the page's store. */
export const SiteAddresses = createContext<Addresses>(() => undefined);

export const linkTo = (href?: string): LinkProps => (href ? { href, role: 'link' } : {});

export const useLink: typeof OfApp = (...target) => linkTo(useContext(SiteAddresses)(...target));
