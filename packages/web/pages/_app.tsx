import type { AppProps } from 'next/app';
import dynamic from 'next/dynamic';
import { useState } from 'react';
import { ScreenBoundary } from '~/router/ScreenBoundary';
import type { PageProps } from '../src/server/pageProps';
import { Shell } from '../src/shell/Shell';
import { useOpenPage } from '../src/shell/useOpenPage';
import FailedPage from './500';

/** Loaded only when needed: few customers ever see them. */
const errorPages = {
  404: dynamic(async () => (await import('../src/pages/NotFoundPage')).NotFoundPage),
  503: dynamic(async () => (await import('../src/pages/ClosedPage')).ClosedPage),
};

export default function App({ Component, pageProps }: AppProps<PageProps | object>) {
  return 'state' in pageProps ? (
    <ScreenBoundary screen={pageProps} Failure={FailedPage}>
      <StorePage Component={Component} pageProps={pageProps} />
    </ScreenBoundary>
  ) : (
    <FrameworkPage Component={Component} pageProps={pageProps} />
  );
}

/**
 * A page that the framework shows by itself, such as the one for a failure. In the browser the framework then goes on to
 * the page that belongs to the address. That page has no data and would break, so the first page stays.
 */
function FrameworkPage({ Component, pageProps }: Pick<AppProps<object>, 'Component' | 'pageProps'>) {
  const [FirstComponent] = useState(() => Component);
  return <FirstComponent {...pageProps} />;
}

function StorePage(next: Pick<AppProps<PageProps>, 'Component' | 'pageProps'>) {
  const { Component, pageProps, client } = useOpenPage(next);
  const Page = pageProps.errorStatus ? errorPages[pageProps.errorStatus] : Component;
  // The framework announces the new title to screen readers while the page before still shows.
  const { about } = next.pageProps;
  return (
    <Shell {...pageProps} about={about} client={client}>
      <ScreenBoundary screen={pageProps}>
        <Page />
      </ScreenBoundary>
    </Shell>
  );
}
