/*
 * Draws the store's banners for the header and tells the rest of the home whether there are any.
 * The banners pass through three steps: those placed in the header, without the ones whose picture
 * is broken, then split into windows. The result goes into the state from useHome, which
 * HomeDepartments reads to choose its background.
 */
import { useLayoutEffect } from 'react';
import { HeaderBanners } from '~/components/home/HeaderBanners';
import { useBrokenPictures } from '~/components/home/useBrokenPictures';
import { useActionLink } from '~/contexts/actionLink/useActionLink';
import { useStoreBlock } from '~/contexts/selection/useStoreBlock';
import { useEcommerceBannersQuery } from '~/graphql/catalogue/ecommerceBanners';
import { bannersAt } from '../bannersAt';
import { bannerWindows } from '../bannerWindows';
import { useHome } from '../HomeProvider';
import { BannerPicture } from './BannerPicture';

/** The store's banners for the header. */
export function ExpandedBanners() {
  const { store, isLoading } = useStoreBlock(useEcommerceBannersQuery, 'cache-and-network');
  const { storeHasBanners, setStoreHasBanners } = useHome();
  const { isShown, noteBroken } = useBrokenPictures();
  const onAction = useActionLink();

  // The path that a failed picture hands to noteBroken is the one isShown is asked about here.
  const shown = bannersAt('header', store?.banners).filter(({ media }) => isShown(media?.path));
  // While the query is loading, empty windows stay, so that HeaderBanners can draw its loading
  // state in them. Afterwards a window without banners is dropped.
  const windows = bannerWindows(shown).filter(({ banners }) => isLoading || banners.length > 0);
  const hasBanners = windows.length > 0;
  // before the first paint, because the background of the departments depends on it
  useLayoutEffect(() => setStoreHasBanners(hasBanners), [setStoreHasBanners, hasBanners]);

  return windows.map(({ Window, banners }, index) => (
    <Window key={index}>
      <HeaderBanners
        isLoading={isLoading}
        banners={banners}
        idOf={({ id }) => id}
        renderBanner={(banner) => (
          <BannerPicture
            banner={banner}
            onAction={onAction}
            onError={() => noteBroken(banner.media!.path!)}
          />
        )}
        disableGradient={!storeHasBanners}
      />
    </Window>
  ));
}
