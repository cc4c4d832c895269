import { createContext, useContext } from 'react';
import type { PageProps } from '../server/pageProps';

export type Page = Pick<PageProps, 'slug' | 'storeId' | 'route'>;

export const PageContext = createContext({} as Page);

/** The page that is open, and whose store's it is. */
export const usePage = () => useContext(PageContext);
