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
  /** The block's query. The storefront's server runs it in advance, and pulling the page down runs it again. */
  query: TypedDocumentNode<unknown, { storeId: string }>;
}

/** The blocks of the home, in the app and in the storefront. */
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

/** Each query once, because some blocks share one. */
export const blockQueries = [...new Set(blocks.map(({ query }) => query))];
