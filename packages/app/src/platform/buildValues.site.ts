import type { BuildValues } from './buildValues';

/** One build serves every retailer: the values come with the page. On the server they are in `useBuildValues`. */
function valuesOfPage(): BuildValues {
  const page = globalThis.document?.getElementById('__NEXT_DATA__')?.textContent;
  return JSON.parse(page ?? '{}').props?.pageProps?.values ?? {};
}

const values = valuesOfPage();

export const buildValues = (): BuildValues => values;
