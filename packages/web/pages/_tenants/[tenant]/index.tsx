import type { GetServerSideProps } from 'next';
import { setTimeout as wait } from 'node:timers/promises';
import { translate } from '~/i18n/translate';
import { EWebHeaderType } from '../../../src/header/headerType';
import { storePath } from '../../../src/navigation/storePaths';
import { RootPage } from '../../../src/pages/RootPage';
import { pageProps, type PageProps } from '../../../src/server/pageProps';
import { openRetailer } from '../../../src/server/retailer';
import { forgetStore, storeCookie } from '../../../src/server/storeCookie';
import { errorPage } from '../../../src/server/storePage';

export default RootPage;

/** In milliseconds. Browsers give up after 20 redirects, so a store's page has ten times as long to be rendered. */
const renderingTime = 1000;

/** Lets the customer choose a store. A customer who has chosen one before is led to it at once. */
export const getServerSideProps: GetServerSideProps<PageProps> = async ({ params, query, req, res }) => {
  const retailer = await openRetailer(String(params?.tenant));
  if (!retailer) return { notFound: true };
  if (!retailer.isOpen || !retailer.stores.length) {
    res.statusCode = 503;
    res.setHeader('retry-after', '60');
    return { props: errorPage(retailer, 503) };
  }

  const { stores, values } = retailer;
  const chosen = req.cookies[storeCookie];
  const store = stores.length === 1 ? stores[0] : stores.find(({ slug }) => slug === chosen);
  if (store) {
    if (query.closed) await wait(renderingTime); // see `closedPage`
    return { redirect: { destination: storePath(store.slug), permanent: false } };
  }
  if (chosen) res.setHeader('set-cookie', forgetStore);
  return {
    props: pageProps(retailer, {
      storeId: '',
      slug: '',
      route: { name: 'stores_root', params: {} },
      headerType: EWebHeaderType.HEADLESS,
      about: {
        title: values.APP_NAME,
        description: translate('common.seo.description', { domain: values.APP_NAME }),
      },
    }),
  };
};
