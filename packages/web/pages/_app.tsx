import type { AppProps } from 'next/app';
import dynamic from 'next/dynamic';
import { useState } from 'react';
import type { PageProps } from '../src/server/pageProps';
import { Shell } from '../src/shell/Shell';
import { useOpenPage } from '../src/shell/useOpenPage';

/** Few customers ever need them. */
const instead = {
  404: dynamic(async () => (await import('../src/pages/NotFoundPage')).NotFoundPage),
  503: dynamic(async () => (await import('../src/pages/ClosedPage')).ClosedPage),
};

export default function App({ Component, pageProps }: AppProps<PageProps | object>) {
  return 'state' in pageProps ? (
    <StorePage Component={Component} pageProps={pageProps} />
  ) : (
    <Answer Component={Component} pageProps={pageProps} />
  );
}

/**
 * What the framework itself answers, such as that a page failed. In the browser it goes on to draw the page that the
 * address stands for, which has no records to show: the answer has to stay.
 */
function Answer({ Component, pageProps }: Pick<AppProps<object>, 'Component' | 'pageProps'>) {
  const [Given] = useState(() => Component);
  return <Given {...pageProps} />;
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
