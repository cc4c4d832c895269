import type { ReactElement, ReactNode } from 'react';
import { View, type DimensionValue } from 'react-native';
import { translate } from '~/i18n/translate';
import { space, type SpaceToken } from '~/theme/tokens';
import { Slides } from './Slides';
import { useSlideWidth } from './useSlideWidth';

type Featured = { id?: string | number | null };

type CarouselProps<Item, FeaturedItem> = {
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  keyExtractor: (item: Item | FeaturedItem, index: number) => string;
  /** How many slides fill the width; a fraction shows that more follow. Without it each has its own width. */
  slidesPerView?: number;
  spaceBetween?: SpaceToken;
  paddingHorizontal?: SpaceToken;
  /** The slide to bring into view. */
  currentIndex?: number;
  minWidth?: DimensionValue;
  ListEmptyComponent?: ReactElement;
  /** Stands before the others, in its own width, when it has an `id`. */
  featuredItem?: FeaturedItem | null;
  renderFeaturedItem?: () => ReactNode;
};

/** A strip of slides to push sideways. */
export function Carousel<Item, FeaturedItem extends Featured = never>({
  data,
  renderItem,
  keyExtractor,
  slidesPerView,
  spaceBetween = 't2',
  paddingHorizontal = 't0',
  currentIndex = 0,
  minWidth,
  ListEmptyComponent,
  featuredItem,
  renderFeaturedItem,
}: CarouselProps<Item, FeaturedItem>) {
  const { frame, width } = useSlideWidth(slidesPerView);

  const featured = featuredItem?.id
    ? [{ key: keyExtractor(featuredItem, 0), content: renderFeaturedItem?.(), style: {} }]
    : [];
  const slides = data.map((item, place) => {
    const index = featured.length + place;
    const marginLeft = index ? space[spaceBetween] : 0;
    return {
      key: keyExtractor(item, index),
      content: renderItem(item),
      style: { width: width ?? undefined, marginLeft },
    };
  });

  return (
    <View {...frame} role="group" aria-label={translate('accessibility.component.carousel.flatlist')}>
      {width === null ? null : (
        <Slides
          slides={[...featured, ...slides]}
          initialCount={slidesPerView && Math.ceil(slidesPerView + 1)}
          currentIndex={currentIndex}
          contentContainerStyle={{ minWidth, paddingHorizontal: space[paddingHorizontal] }}
          empty={ListEmptyComponent}
        />
      )}
    </View>
  );
}
