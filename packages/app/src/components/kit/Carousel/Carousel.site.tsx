import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { translate } from '~/i18n/translate';
import { Near } from '../List/Near.web';
import { showSlide } from './showSlide';
import { StripArrows } from './StripArrows.site';
import { useStripPlace } from './useStripPlace.site';
import type * as app from './Carousel';

/** The widest window shows six slides. The server renders them, so they show before any script has run. */
const firstSlides = 6;

/** A strip whose slides are as wide as the page's columns; the storefront's style sheet defines them. */
export const Carousel: typeof app.Carousel = ({
  data,
  renderItem,
  keyExtractor,
  slidesPerView,
  currentIndex,
  ListEmptyComponent,
  featuredItem,
  renderFeaturedItem,
}) => {
  const strip = useRef<HTMLDivElement>(null);
  const isFeatured = Boolean(featuredItem?.id);
  // a strip that is told what to show begins there each time
  useStripPlace(strip, currentIndex === undefined ? data.map(keyExtractor).join() : undefined);

  const show = useEffectEvent(() => {
    const slide = strip.current?.children[currentIndex ?? 0] as HTMLElement | undefined;
    if (currentIndex && slide) showSlide(strip.current!, slide, 'smooth');
  });
  useEffect(() => show(), [currentIndex]);

  return (
    <div className="strip" role="group" aria-label={translate('accessibility.component.carousel.flatlist')}>
      <div ref={strip}>
        {isFeatured ? <div className="featured">{renderFeaturedItem?.()}</div> : null}
        {data.length || isFeatured ? null : ListEmptyComponent}
        {data.map((item, place) => (
          <Near
            key={keyExtractor(item, place + Number(isFeatured))}
            scroller={strip as unknown as RefObject<ScrollView | null>}
            isFirst={place < firstSlides}
            estimate={width}
            style={slidesPerView ? width : undefined}
          >
            {renderItem(item)}
          </Near>
        ))}
      </div>
      <StripArrows strip={strip} />
    </div>
  );
};

const width = { width: 'var(--column)', flexShrink: 0 } as object as { width: number };
