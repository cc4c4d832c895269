import type { NextPageContext } from 'next';
import Head from 'next/head';
import { useEffect } from 'react';
import { textOf } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import FailedPage from './500';

/** Answers addresses that belong to no retailer. It can't know whose colours to show. */
function MissingPage() {
  const text = textsIn('component.web.missing_page');
  return (
    <main className="notice">
      <Head>
        <title>{textOf(text('title'))}</title>
      </Head>
      <h1>{textOf(text('title'))}</h1>
      <p>{textOf(text('subtitle'))}</p>
      <a className="button" href="/">
        {textOf(text('home'))}
      </a>
    </main>
  );
}

/**
 * The framework shows this page for an address that leads nowhere (status 404) or that it can't read (400), and when a
 * page fails. Without a status, a link led to a missing page: only the server knows how its retailer looks.
 */
function ErrorPage({ status }: { status?: number }) {
  useEffect(() => {
    if (!status) location.reload();
  }, [status]);
  return !status || status === 400 || status === 404 ? <MissingPage /> : <FailedPage />;
}

ErrorPage.getInitialProps = async ({ req, res, asPath = '', err }: NextPageContext) => {
  if (typeof window === 'undefined' && res?.statusCode === 404) {
    const { missingPage } = await import('../src/server/storePage');
    const host = req?.headers.host?.split(':')[0] ?? '';
    const props = await missingPage(host, asPath).catch(console.warn);
    if (props) return props;
  }
  return { status: res?.statusCode ?? (err && 500) };
};

export default ErrorPage;
