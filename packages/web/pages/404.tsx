import Head from 'next/head';
import { textOf } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';

/** Answers addresses that belong to no retailer or store. It can't know whose colours to show. */
export default function MissingPage() {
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
