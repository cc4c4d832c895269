import Head from 'next/head';
import { textOf } from '~/components/kit/Text/Text';

/** Shown when the gateway doesn't answer or a page fails. The button loads the same address again. */
export default function FailedPage() {
  return (
    <main className="notice">
      <Head>
        <title>{textOf('error.try_again')}</title>
      </Head>
      <h1>{textOf('errors.unexpected')}</h1>
      <a className="button" href="">
        {textOf('error.try_again')}
      </a>
    </main>
  );
}
