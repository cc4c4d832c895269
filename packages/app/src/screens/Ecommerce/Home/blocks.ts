import type { TypedDocumentNode } from '@apollo/client';
import type { ComponentType } from 'react';
import { DEPARTMENTS_CAROUSEL_QUERY } from '~/graphql/catalogue/departmentsCarousel';
import { ECOMMERCE_BANNERS_QUERY } from '~/graphql/catalogue/ecommerceBanners';
import { ECOMMERCE_PRODUCT_CAROUSELS_QUERY } from '~/graphql/catalogue/ecommerceProductCarousels';
import { NOTES_FOOTER_QUERY } from '~/graphql/catalogue/notesFooter';
import { Banners } from './components/Banners';
import { ExpandedBanners } from './components/ExpandedBanners';
import { Footer } from './components/Footer';
import { HomeDepartments } from './components/HomeDepartments';
import { ProductCarousels } from './components/ProductCarousels';

interface HomeBlock {
  component: ComponentType;
  /** What the block asks for, so that the storefront's server can ask before it, and a pulled page again. */
  query: TypedDocumentNode<unknown, { storeId: string }>;
}

/** What the home shows of the store, in the app and in the storefront: first the header's blocks, then the page's. */
export const headerBlocks: HomeBlock[] = [
  { component: ExpandedBanners, query: ECOMMERCE_BANNERS_QUERY },
  { component: HomeDepartments, query: DEPARTMENTS_CAROUSEL_QUERY },
];
export const pageBlocks: HomeBlock[] = [
  { component: ProductCarousels, query: ECOMMERCE_PRODUCT_CAROUSELS_QUERY },
  { component: Banners, query: ECOMMERCE_BANNERS_QUERY },
  { component: Footer, query: NOTES_FOOTER_QUERY },
];

export const blocks = [...headerBlocks, ...pageBlocks];

/** Each once, though two blocks may share it. */
export const blockQueries = [...new Set(blocks.map(({ query }) => query))];
