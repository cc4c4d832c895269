/*
 * Serves a store's home as a stored page, rendered at the first visit rather than at build time.
 */
import { translate } from '~/i18n/translate';
import { blockQueries } from '~/screens/Ecommerce/Home/blocks';
import { HomePage } from '../../../../src/pages/HomePage';
import { pageQuery, storedPage } from '../../../../src/server/storePage';

export default HomePage;

export const getStaticPaths = () => ({ paths: [], fallback: 'blocking' });

export const getStaticProps = storedPage({
  name: 'home',
  // Every block's query gets the same store id.
  queries: ({ store: { id: storeId } }) => blockQueries.map((query) => pageQuery(query, { storeId })),
  about: ({ store }) => ({
    title: store.name,
    description: translate('common.seo.description', { domain: store.name }),
  }),
});
