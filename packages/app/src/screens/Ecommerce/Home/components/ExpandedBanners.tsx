import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { Container } from '~/components/kit/Container/Container';
import { LinearContainer } from '~/components/kit/LinearContainer/LinearContainer';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { SnapCarousel } from '~/components/kit/SnapCarousel/SnapCarousel';
import { useActionLink } from '~/contexts/actionLink/useActionLink';
import { useStoreBlock } from '~/contexts/selection/useStoreBlock';
import { useEcommerceBannersQuery } from '~/graphql/catalogue/ecommerceBanners';
import { useTheme } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { bannersAt } from '../bannersAt';
import { useHome } from '../HomeProvider';
import { BannerPicture } from './BannerPicture';
import { useBrokenPictures } from './useBrokenPictures';

/** The wide banners at the top, which go round by themselves. */
export function ExpandedBanners() {
  const { store, isLoading } = useStoreBlock(useEcommerceBannersQuery, 'cache-and-network');
  const { storeHasBanners, setStoreHasBanners } = useHome();
  const { isShown, noteBroken } = useBrokenPictures();
  const { colorScheme } = useTheme().components.header;
  const onAction = useActionLink();

  const banners = bannersAt('header', store?.banners).filter(({ media }) => isShown(media?.path));
  const hasBanners = isLoading || banners.length > 0;
  // before anything is painted, as the strip below takes the header's colour over
  useLayoutEffect(() => setStoreHasBanners(hasBanners), [setStoreHasBanners, hasBanners]);

  if (!hasBanners) return null;
  return (
    <LinearContainer colorScheme={colorScheme} disableGradient={!storeHasBanners}>
      <View style={{ paddingTop: space.t1 }}>
        {isLoading ? (
          <SnapCarousel data={placeholders} keyExtractor={String} renderItem={Placeholder} />
        ) : (
          <SnapCarousel
            data={banners}
            keyExtractor={({ id }, index) => `${id}-${index}`}
            renderItem={(banner) => (
              // its ground is seen before the picture comes
              <Container height="100%" colorScheme={colorScheme} schemeMode="light">
                <BannerPicture
                  banner={banner}
                  onAction={onAction}
                  onError={() => noteBroken(banner.media!.path!)}
                />
              </Container>
            )}
          />
        )}
      </View>
    </LinearContainer>
  );
}

const placeholders = [0, 1, 2];
const Placeholder = () => <Shimmer shape={{ width: '100%', height: '100%' }} />;
