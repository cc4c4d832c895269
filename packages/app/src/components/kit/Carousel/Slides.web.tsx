/*
 * Lays the slides out in a scroll view, each inside a `Near` that knows the scroller and whether
 * it is among the first. The slide at `currentIndex` is centred by reading its place from the DOM.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { elementOf } from '~/platform/elementOf.web';
import { Near } from '../List/Near.web';
import { styles } from './styles';
import type { SlidesProps } from './types';

export function Slides({
  slides,
  initialCount = 10,
  currentIndex,
  contentContainerStyle,
  empty,
}: SlidesProps) {
  const scroller = useRef<ScrollView>(null);
  const isStill = useReducedMotion();

  const show = useEffectEvent((index: number) => {
    const strip = elementOf(scroller.current);
    // The first element is the content container, and its children stand in the order of `slides`,
    // so the index fits only while each `Near` puts exactly one element there.
    const slide = strip.firstElementChild?.children[index];
    // An index past the last slide finds nothing, and the strip stays put.
    if (!(slide instanceof HTMLElement)) return;
    // A slide 120 wide at 600 in a strip 300 wide: 600 - (300 - 120) / 2 = 510.
    const x = slide.offsetLeft - (strip.clientWidth - slide.offsetWidth) / 2;
    scroller.current?.scrollTo({ x, animated: !isStill });
  });
  useEffect(() => {
    if (currentIndex) show(currentIndex);
  }, [currentIndex]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    >
      {slides.length ? null : empty}
      {slides.map(({ key, style, content }, index) => (
        <Near
          key={key}
          scroller={scroller}
          isFirst={index < initialCount}
          estimate={{ width: style.width ?? 100 }}
          style={style}
        >
          {content}
        </Near>
      ))}
    </ScrollView>
  );
}
