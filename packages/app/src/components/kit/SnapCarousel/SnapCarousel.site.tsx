import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { translate } from '~/i18n/translate';
import { StripArrows } from '../Carousel/StripArrows.site';
import { isInView } from './isInView';
import type * as app from './SnapCarousel';

/** How many slides are copied to either end, so that the first slide follows the last one. */
const clones = 2;
const advanceEvery = 5000;

/** After so many milliseconds without scrolling, the strip has come to rest. */
const restDelay = 120;

/**
 * Wide slides that move on by themselves and start again after the last one: one at a time on a phone, two on a wide
 * page. The copies are added only after the first render, so that the server's page begins with the first slide.
 */
export const SnapCarousel: typeof app.SnapCarousel = ({ data, renderItem, keyExtractor }) => {
  const strip = useRef<HTMLDivElement>(null);
  const isStill = useReducedMotion();
  const inView = useBreakpointValue({ base: 1, md: 2 });
  const [isFirstRender, setFirstRender] = useState(true);
  const count = data.length;
  const hasClones = !isFirstRender && count > inView;
  const before = hasClones ? clones : 0;

  // oxlint-disable-next-line react/set-state-in-effect -- the copies must come with a second render
  useEffect(() => setFirstRender(false), []);

  // a mouse may press a copy, but the keyboard would reach each banner twice
  useLayoutEffect(() => {
    const links = strip.current!.querySelectorAll<HTMLElement>(':scope > [aria-hidden=true] [tabindex]');
    for (const link of links) link.tabIndex = -1;
  });

  useLayoutEffect(() => {
    const node = strip.current!;
    if (!hasClones) return;
    const slideAt = (index: number) => node.children[index] as HTMLElement;
    const step = () => slideAt(1).offsetLeft - slideAt(0).offsetLeft;
    let place = clones;
    const show = () => node.scrollTo({ left: place * step(), behavior: 'instant' });
    // a turned phone changes the slides' width, and may hide or show the whole strip
    const resizing = new ResizeObserver(show);
    resizing.observe(node);

    let timer: ReturnType<typeof setTimeout>;
    const settle = () => {
      const shown = Math.round(node.scrollLeft / step()) - clones;
      place = ((shown + count) % count) + clones;
      if (place !== shown + clones) show();
    };
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(settle, restDelay);
    };
    node.addEventListener('scroll', wait, { passive: true });
    return () => {
      resizing.disconnect();
      clearTimeout(timer);
      node.removeEventListener('scroll', wait);
    };
  }, [hasClones, count]);

  useEffect(() => {
    if (!hasClones || isStill) return;
    const timer = setInterval(async () => {
      const node = strip.current;
      if (!node?.matches(':hover') && (await isInView(node as unknown as View))) {
        node?.scrollBy({ left: (node.children[0] as HTMLElement).offsetWidth, behavior: 'smooth' });
      }
    }, advanceEvery);
    return () => clearInterval(timer);
  }, [hasClones, isStill]);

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
            <div key={`${keyExtractor(item, index)} ${round}`} aria-hidden={round !== 0}>
              {renderItem(item)}
            </div>
          );
        })}
      </div>
      <StripArrows strip={strip} />
    </div>
  );
};
