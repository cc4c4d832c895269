import { Fragment, type ComponentType, type PropsWithChildren } from 'react';
import type { StoreBanner } from '~/graphql/catalogue/ecommerceBanners';

interface BannerWindow {
  /** Shows its children only in the windows that the banners are for. */
  Window: ComponentType<PropsWithChildren>;
  banners: StoreBanner[];
}

/** Sorts the header's banners by the windows that they are for. The app has none for wide windows. */
export const bannerWindows = (banners: StoreBanner[]): BannerWindow[] => [
  { Window: Fragment, banners: banners.filter(({ device }) => device !== 'DESKTOP') },
];
