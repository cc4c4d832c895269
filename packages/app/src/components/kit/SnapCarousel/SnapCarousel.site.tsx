import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { translate } from '~/i18n/translate';
import { StripArrows } from '../Carousel/StripArrows.site';
import { isInView } from './isInView';
import type { SnapCarousel as OfApp } from './SnapCarousel';

/** Copies at either end, so that the last slide is followed by the first. */
const clones = 2;
const advanceEvery = 5000;

/** In milliseconds without scrolling, after which the strip has come to rest. */
const rest = 120;

/**
 * Wide slides that go round by themselves: one on a phone, two on a wide page. The copies come after the first drawing,
 * so that the page from the server shows the first slide where it stays.
 */
export const SnapCarousel: typeof OfApp = ({ data, renderItem, keyExtractor }) => {
  const strip = useRef<HTMLDivElement>(null);
  const isStill = useReducedMotion();
  const [isRound, setRound] = useState(false);
  const count = data.length;
  const before = isRound ? clones : 0;

  // oxlint-disable-next-line react/set-state-in-effect -- the second drawing is the point
  useEffect(() => setRound(count > 2), [count]);

  useLayoutEffect(() => {
    const node = strip.current!;
    if (!isRound) return;
    const slideAt = (place: number) => node.children[place] as HTMLElement;
    const step = slideAt(1).offsetLeft - slideAt(0).offsetLeft;
    const show = (place: number) => node.scrollTo({ left: place * step, behavior: 'instant' });
    show(clones);

    let timer: ReturnType<typeof setTimeout>;
    const settle = () => {
      const place = Math.round(node.scrollLeft / step) - clones;
      if (place < 0 || place >= count) show(((place + count) % count) + clones);
    };
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(settle, rest);
    };
    node.addEventListener('scroll', wait, { passive: true });
    return () => {
      clearTimeout(timer);
      node.removeEventListener('scroll', wait);
    };
  }, [isRound, count]);

  useEffect(() => {
    if (!isRound || isStill) return;
    const timer = setInterval(async () => {
      const node = strip.current;
      if (!node?.matches(':hover') && (await isInView(node as unknown as View))) {
        node?.scrollBy({ left: (node.children[0] as HTMLElement).offsetWidth, behavior: 'smooth' });
      }
    }, advanceEvery);
    return () => clearInterval(timer);
  }, [isRound, isStill]);

  return (
    <div
      className="strip slides"
      role="group"
      aria-label={translate('accessibility.component.carousel.flatlist')}
    >
      <div ref={strip}>
        {Array.from({ length: count + 2 * before }, (_, place) => {
          const index = (place - before + count) % count;
          const item = data[index];
          const round = Math.floor((place - before) / count);
          return (
            <div key={`${keyExtractor(item, index)} ${round}`} inert={round !== 0} aria-hidden={round !== 0}>
              {renderItem(item)}
            </div>
          );
        })}
      </div>
      <StripArrows strip={strip} />
    </div>
  );
};
