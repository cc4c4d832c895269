/*
 * Draws a swipeable row of banners over the header's colour. While loading, the carousel gets a
 * fixed set of placeholders; afterwards it gets the caller's banners. The component knows nothing
 * of a banner's shape: the caller's two functions supply its identity and its picture.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Container } from '~/components/kit/Container/Container';
import { LinearContainer } from '~/components/kit/LinearContainer/LinearContainer';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { SnapCarousel } from '~/components/kit/SnapCarousel/SnapCarousel';
import { useTheme } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';

interface HeaderBannersProps<Item> {
  isLoading: boolean;
  banners: readonly Item[];
  /**
   * Needn't be unique. The carousel's key adds the banner's position, so an id "a" at positions 0
   * and 2 gives "a-0" and "a-2". The price is that a banner that moves gets a new key and mounts
   * again.
   */
  idOf: (banner: Item) => string;
  renderBanner: (banner: Item) => ReactNode;
  disableGradient?: boolean;
}

/** The wide banners at the top of a home. They move on by themselves, and the header's colour fades behind them. */
export function HeaderBanners<Item>({
  isLoading,
  banners,
  idOf,
  renderBanner,
  disableGradient,
}: HeaderBannersProps<Item>) {
  const { colorScheme } = useTheme().components.header;
  return (
    <LinearContainer colorScheme={colorScheme} disableGradient={disableGradient}>
      <View style={{ paddingTop: space.t1 }}>
        {isLoading ? (
          <SnapCarousel data={placeholders} keyExtractor={String} renderItem={Placeholder} />
        ) : (
          <SnapCarousel
            data={banners}
            keyExtractor={(banner, index) => `${idOf(banner)}-${index}`}
            renderItem={(banner) => (
              // the background shows until the picture has loaded
              <Container height="100%" colorScheme={colorScheme} schemeMode="light">
                {renderBanner(banner)}
              </Container>
            )}
          />
        )}
      </View>
    </LinearContainer>
  );
}

/**
 * Kept outside the component so that each render passes the same array; the numbers serve only as
 * keys.
 */
const placeholders = [0, 1, 2];
const Placeholder = () => <Shimmer shape={{ width: '100%', height: '100%' }} />;
