import { client } from '~/client/client';
import { DEPARTMENTS_CAROUSEL_QUERY } from '~/graphql/catalogue/departmentsCarousel';
import { ECOMMERCE_BANNERS_QUERY } from '~/graphql/catalogue/ecommerceBanners';
import { ECOMMERCE_PRODUCT_CAROUSELS_QUERY } from '~/graphql/catalogue/ecommerceProductCarousels';
import { NOTES_FOOTER_QUERY } from '~/graphql/catalogue/notesFooter';

const blocks = [
  DEPARTMENTS_CAROUSEL_QUERY,
  ECOMMERCE_BANNERS_QUERY,
  ECOMMERCE_PRODUCT_CAROUSELS_QUERY,
  NOTES_FOOTER_QUERY,
];

const ignore = () => {}; // each block tells of its own failure

/** Asks for all that the home shows of the store again. */
export const refreshBlocks = () => client.refetchQueries({ include: blocks }).catch(ignore);
