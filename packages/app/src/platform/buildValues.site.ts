import type { BuildValues } from './buildValues';

/**
 * The server renders pages for all retailers at once, so components read the values of their page with
 * `useBuildValues`. Modules that read a value while they load get an empty text.
 */
const emptyValues: BuildValues = new Proxy({}, { get: () => '' });

/** In the browser, the values come with the page. */
function valuesOfPage(): BuildValues {
  if (typeof document === 'undefined') return emptyValues;
  const page = document.getElementById('__NEXT_DATA__')?.textContent;
  return JSON.parse(page ?? '{}').props?.pageProps?.values ?? {};
}

const values = valuesOfPage();

export const buildValues = (): BuildValues => values;
