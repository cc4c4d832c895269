import type { BannerType } from '~/graphql/enums';
import type { StoreBanner } from '~/graphql/catalogue/ecommerceBanners';

type Place = 'header' | 'main';

/** Where the home shows the banners of each type. Null means nowhere. */
const places: Record<BannerType, Place | null> = {
  HOME: 'header',
  HOME_BODY: null,
  HOME_HEADER: null,
  HOME_MAIN: 'main',
};

export const bannersAt = (place: Place, banners: readonly StoreBanner[] | null | undefined) =>
  (banners ?? []).filter(({ type }) => {
    if (places[type] === undefined) console.warn(`Nothing shows banners of the type "${type}"`);
    return places[type] === place;
  });
