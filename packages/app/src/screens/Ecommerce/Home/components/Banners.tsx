/*
 * Loads the store's banners, keeps those for the main part of the page and shows them in a
 * carousel. While they load, a carousel of shimmers with the same frame stands in their place. A
 * picture that fails is noted by its path, and the next render shows a substitute in its card.
 */
import { useBrokenPictures } from '~/components/home/useBrokenPictures';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { Container } from '~/components/kit/Container/Container';
import { ImageNotFound } from '~/components/kit/ImageNotFound/ImageNotFound';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { useActionLink } from '~/contexts/actionLink/useActionLink';
import { useStoreBlock } from '~/contexts/selection/useStoreBlock';
import { useEcommerceBannersQuery } from '~/graphql/catalogue/ecommerceBanners';
import { useTheme } from '~/theme/ThemeContext';
import { radius } from '~/theme/tokens';
import { bannersAt } from '../bannersAt';
import { useBannerFrame } from '../useBannerFrame';
import { BannerPicture } from './BannerPicture';

/** The tall banners below the products. */
export function Banners() {
  // Cached banners can show at once, and the network is asked all the same.
  const { store, isLoading } = useStoreBlock(useEcommerceBannersQuery, 'cache-and-network');
  const { isShown, noteBroken } = useBrokenPictures();
  const { colorScheme } = useTheme().components.banners;
  // The same frame sizes the shimmers, the cards and the container's least height, so the page
  // below doesn't jump when the banners replace the shimmers.
  const { count, frame } = useBannerFrame();
  const onAction = useActionLink();

  const banners = bannersAt('main', store?.banners);
  // An empty list means nothing until loading has ended, as bannersAt also returns one for a store
  // that isn't there yet. Returning null then removes the top margin along with the carousel. The
  // check has to stay below the hooks, which must run at every render.
  if (!isLoading && !banners.length) return null;
  return (
    <Container mt="t6" minHeight={frame.height}>
      {isLoading ? (
        <Carousel
          data={placeholders}
          slidesPerView={count}
          paddingHorizontal="t4"
          keyExtractor={String}
          renderItem={() => <Shimmer shape={{ width: '100%', ...frame, borderRadius: radius.control }} />}
        />
      ) : (
        <Carousel
          data={banners}
          slidesPerView={count}
          paddingHorizontal="t4"
          keyExtractor={({ id }) => id}
          renderItem={(banner) => (
            <Container
              {...frame}
              borderRadius={radius.control}
              overflow="hidden"
              justifyContent="center"
              colorScheme={colorScheme}
              schemeMode="light" // shows until the picture has loaded, or if it fails
            >
              {isShown(banner.media?.path) ? (
                <BannerPicture
                  banner={banner}
                  onAction={onAction}
                  onError={() => noteBroken(banner.media!.path!)}
                />
              ) : (
                <ImageNotFound size={60} labelProps={{ width: 80, fontSize: 'sm' }} />
              )}
            </Container>
          )}
        />
      )}
    </Container>
  );
}

/**
 * Only their number and their difference count: String turns them into the keys "0", "1" and "2",
 * and the shimmers ignore the values.
 */
const placeholders = [0, 1, 2];
