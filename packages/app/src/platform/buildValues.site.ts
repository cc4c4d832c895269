import type { BuildValues } from './buildValues';

/** The server serves every retailer at once: what is drawn there reads `useBuildValues`, and modules find texts without content. */
const nobodys: BuildValues = new Proxy({}, { get: () => '' });

/** In the browser they came with the page. */
function valuesOfPage(): BuildValues {
  if (typeof document === 'undefined') return nobodys;
  const page = document.getElementById('__NEXT_DATA__')?.textContent;
  return JSON.parse(page ?? '{}').props?.pageProps?.values ?? {};
}

const values = valuesOfPage();

export const buildValues = (): BuildValues => values;
