import { DEPARTMENTS_CAROUSEL_QUERY } from '~/graphql/catalogue/departmentsCarousel';
import { ECOMMERCE_BANNERS_QUERY } from '~/graphql/catalogue/ecommerceBanners';
import { ECOMMERCE_PRODUCT_CAROUSELS_QUERY } from '~/graphql/catalogue/ecommerceProductCarousels';
import { NOTES_FOOTER_QUERY } from '~/graphql/catalogue/notesFooter';
import { HomeScreen } from '~/screens/Ecommerce/Home/Home';
import { question, storePage } from '../../../../src/server/storePage';

export default HomeScreen;

export const getStaticPaths = () => ({ paths: [], fallback: 'blocking' });

export const getStaticProps = storePage({
  name: 'home',
  questions: (storeId) => [
    question(DEPARTMENTS_CAROUSEL_QUERY, { storeId }),
    question(ECOMMERCE_BANNERS_QUERY, { storeId }),
    question(ECOMMERCE_PRODUCT_CAROUSELS_QUERY, { storeId }),
    question(NOTES_FOOTER_QUERY, { storeId }),
  ],
});
