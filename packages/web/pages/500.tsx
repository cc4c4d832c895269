import Head from 'next/head';
import { textOf } from '~/components/kit/Text/Text';

/** The gateway can't be reached, or a page broke: the same address may do a moment later. */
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
