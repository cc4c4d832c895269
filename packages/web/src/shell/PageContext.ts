import { createContext, useContext } from 'react';
import type { PageProps } from '../server/pageProps';

export type Page = Pick<PageProps, 'slug' | 'storeId' | 'route'>;

export const PageContext = createContext({} as Page);

/** Returns the route and the store of the open page. */
export const usePage = () => useContext(PageContext);
