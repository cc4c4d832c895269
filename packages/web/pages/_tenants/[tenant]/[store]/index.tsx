import { translate } from '~/i18n/translate';
import { DEPARTMENTS_CAROUSEL_QUERY } from '~/graphql/catalogue/departmentsCarousel';
import { ECOMMERCE_BANNERS_QUERY } from '~/graphql/catalogue/ecommerceBanners';
import { ECOMMERCE_PRODUCT_CAROUSELS_QUERY } from '~/graphql/catalogue/ecommerceProductCarousels';
import { NOTES_FOOTER_QUERY } from '~/graphql/catalogue/notesFooter';
import { HomePage } from '../../../../src/pages/HomePage';
import { question, storedPage } from '../../../../src/server/storePage';

export default HomePage;

export const getStaticPaths = () => ({ paths: [], fallback: 'blocking' });

export const getStaticProps = storedPage({
  name: 'home',
  questions: ({ store: { id: storeId } }) => [
    question(DEPARTMENTS_CAROUSEL_QUERY, { storeId }),
    question(ECOMMERCE_BANNERS_QUERY, { storeId }),
    question(ECOMMERCE_PRODUCT_CAROUSELS_QUERY, { storeId }),
    question(NOTES_FOOTER_QUERY, { storeId }),
  ],
  about: ({ store }) => ({
    title: store.name,
    description: translate('common.seo.description', { domain: store.name }),
  }),
});
