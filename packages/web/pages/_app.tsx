import type { AppProps } from 'next/app';
import dynamic from 'next/dynamic';
import type { PageProps } from '../src/server/pageProps';
import { Shell } from '../src/shell/Shell';
import { useOpenPage } from '../src/shell/useOpenPage';

/** Few customers ever need them. */
const instead = {
  404: dynamic(async () => (await import('../src/pages/NotFoundPage')).NotFoundPage),
  503: dynamic(async () => (await import('~/screens/Core/Unavailable/Unavailable')).Unavailable),
};

export default function App({ Component, pageProps }: AppProps<PageProps | object>) {
  // pages of no retailer: what the framework itself answers
  return 'state' in pageProps ? (
    <StorePage Component={Component} pageProps={pageProps} />
  ) : (
    <Component {...pageProps} />
  );
}

function StorePage(next: Pick<AppProps<PageProps>, 'Component' | 'pageProps'>) {
  const { Component, pageProps, client } = useOpenPage(next);
  const Page = pageProps.instead ? instead[pageProps.instead] : Component;
  return (
    <Shell {...pageProps} client={client}>
      <Page />
    </Shell>
  );
}
