import { useState, type ReactElement, type ReactNode } from 'react';
import { View, type DimensionValue } from 'react-native';
import { translate } from '~/i18n/translate';
import { space, type SpaceToken } from '~/theme/tokens';
import { Slides } from './Slides';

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
  const [slideWidth, setSlideWidth] = useState(0);

  const featured = featuredItem?.id
    ? [{ key: keyExtractor(featuredItem, 0), content: renderFeaturedItem?.(), style: {} }]
    : [];
  const slides = data.map((item, place) => {
    const index = featured.length + place;
    const width = slidesPerView ? slideWidth : undefined;
    const marginLeft = index ? space[spaceBetween] : 0;
    return { key: keyExtractor(item, index), content: renderItem(item), style: { width, marginLeft } };
  });

  return (
    <View
      role="group"
      aria-label={translate('accessibility.component.carousel.flatlist')}
      onLayout={({ nativeEvent }) => {
        const { width } = nativeEvent.layout;
        // behind another screen it has no width, and its slides wait there as they are
        if (slidesPerView && width) setSlideWidth(width / slidesPerView);
      }}
    >
      {!slidesPerView || slideWidth ? (
        <Slides
          slides={[...featured, ...slides]}
          initialCount={slidesPerView && Math.ceil(slidesPerView + 1)}
          currentIndex={currentIndex}
          contentContainerStyle={{ minWidth, paddingHorizontal: space[paddingHorizontal] }}
          empty={ListEmptyComponent}
        />
      ) : null}
    </View>
  );
}
