/*
 * Writes a page's title, description and icon into the document's head, and keeps private pages
 * out of search engines.
 */
import Head from 'next/head';
import { useApp } from '~/contexts/app/AppProvider';
import type { About } from '../server/pageProps';

export function PageHead({ title, description, isPrivate }: About) {
  // Without an icon, the empty `data:,` address spares a request for /favicon.ico.
  const icon = useApp().company?.favicon;
  return (
    <Head>
      <title>{title}</title>
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      {description ? <meta name="description" content={description} /> : null}
      {isPrivate ? <meta name="robots" content="noindex, nofollow" /> : null}
      <link rel="icon" href={icon ?? 'data:,'} />
    </Head>
  );
}
