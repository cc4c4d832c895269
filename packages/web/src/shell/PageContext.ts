/*
 * Hands the slug, store id and route from `Shell` to components inside it.
 */
import { createContext, useContext } from 'react';
import type { PageProps } from '../server/pageProps';

export type Page = Pick<PageProps, 'slug' | 'storeId' | 'route'>;

export const PageContext = createContext({} as Page);

export const usePage = () => useContext(PageContext);
