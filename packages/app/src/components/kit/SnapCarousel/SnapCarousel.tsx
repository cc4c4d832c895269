/*
 * Shows slides in an endless row by placing copies of the outer ones at both ends. `page` is a
 * place in that longer row, and `slideOf` turns a place into an index of `data`. A timer or a
 * finger moves the row on; when it rests on a copy, it jumps unseen to the original, so there is
 * always a neighbour to move to.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useOnFocus } from '~/navigation/useOnFocus';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { translate } from '~/i18n/translate';
import { MovingView } from '~/platform/MovingView';
import { duration, radius } from '~/theme/tokens';
import { Pages, type PagesRef } from '../Pages/Pages';
import { isInView } from './isInView';

type SnapCarouselProps<Item> = {
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  keyExtractor: (item: Item, index: number) => string;
};

/** How many slides are copied to either end, so that the first slide follows the last one. */
const clones = 2;
const advanceEvery = 5000;

/** Wide slides that move on by themselves and start again after the last one. Their neighbours show at the edges. */
export const SnapCarousel = <Item,>(props: SnapCarouselProps<Item>) => (
  <EndlessSlides key={props.data.length} {...props} />
);

/**
 * The key above mounts this anew when the number of slides changes, because the starting place and
 * the current page are only right for one count.
 */
function EndlessSlides<Item>({ data, renderItem, keyExtractor }: SnapCarouselProps<Item>) {
  const { width } = useWindowDimensions();
  const isStill = useReducedMotion();
  const view = useRef<View>(null);
  const pages = useRef<PagesRef>(null);

  const count = data.length;
  // A single slide has no copies and doesn't move.
  const first = count > 1 ? clones : 0;
  const [page, setPage] = useState(first);
  // On a screen 400 wide, several slides are 340 wide with 30 left at either edge; a single one is
  // 380 wide with 10 at either edge.
  const slideWidth = width - (count > 1 ? width * 0.15 : 20);
  // With three slides the places 0 to 6 hold the slides 1, 2, 0, 1, 2, 0, 1. Adding `count` keeps
  // the remainder from being negative for the copies in front.
  const slideOf = (place: number) => (place - first + count) % count;

  useOnFocus(() => {
    if (count < 2 || isStill) return;
    // The callback goes to the page after the one it was made with, so `page` must be a
    // dependency; otherwise it would ask for the same page each time.
    const timer = setInterval(async () => {
      // Nothing moves while a finger holds the row or while it is out of view.
      if (view.current && !pages.current?.isHeld() && (await isInView(view.current))) {
        pages.current?.goTo(page + 1);
      }
    }, advanceEvery);
    return () => clearInterval(timer);
  }, [count, isStill, page]);

  return (
    <View ref={view} role="group" aria-label={translate('accessibility.component.carousel.flatlist')}>
      <Pages
        ref={pages}
        pageWidth={slideWidth}
        edge={(width - slideWidth) / 2}
        from={first}
        onPage={setPage}
        onRest={(place) => {
          // With three slides, moving on from place 4 rests on place 5, a copy of slide 0. Its
          // original is at place 2, and the jump there has no animation because both look the
          // same.
          const original = first + slideOf(place);
          if (place !== original) pages.current?.goTo(original, { animated: false });
        }}
        pages={Array.from({ length: count + 2 * first }, (_, place) => {
          const index = slideOf(place);
          const item = data[index];
          // Compares slides, not places, so a copy and its original have the same scale and the
          // jump between them doesn't show.
          const isCurrent = index === slideOf(page);
          // The number in the key is -1 for copies in front, 0 for originals and 1 for copies
          // behind, which keeps the keys of one item apart. Copies are marked hidden, so that only
          // the originals count as content.
          return {
            key: `${keyExtractor(item, index)} ${Math.floor((place - first) / count)}`,
            isHidden: place !== first + index,
            content: (
              <MovingView
                style={[
                  styles.slide,
                  {
                    transform: [{ scale: isCurrent ? 1 : 0.92 }],
                    transitionProperty: 'transform',
                    transitionDuration: `${isStill ? 0 : duration.slide}ms`,
                  },
                ]}
              >
                {renderItem(item)}
              </MovingView>
            ),
          };
        })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { aspectRatio: 71 / 28, borderRadius: radius.control, overflow: 'hidden' },
});
