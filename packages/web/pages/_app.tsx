import type { AppProps } from 'next/app';
import type { PageProps } from '../src/server/storePage';
import { Shell } from '../src/shell/Shell';

export default function App({ Component, pageProps }: AppProps<PageProps | object>) {
  if (!('state' in pageProps)) return <Component />;
  return (
    <Shell {...pageProps}>
      <Component />
    </Shell>
  );
}
