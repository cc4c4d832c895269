import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  type ReactNode,
  type Ref,
} from 'react';
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { snapping } from './snap';

export type PagesRef = {
  goTo(index: number, options?: { animated?: boolean }): void;
  /** Whether a finger holds the pages. */
  isHeld(): boolean;
};

type Page = {
  key: string;
  content: ReactNode;
  /** Out of reach for the keyboard and the screen reader. */
  isHidden: boolean;
};

type PagesProps = {
  ref: Ref<PagesRef>;
  pages: readonly Page[];
  pageWidth: number;
  /** The room at either side, in which the neighbouring pages show. */
  edge?: number;
  from: number;
  /** Fingers don't move the pages. */
  isLocked?: boolean;
  onPage: (index: number) => void;
  /** Runs when the pages have come to rest. */
  onRest?: (index: number) => void;
  style?: ViewStyle;
};

/** Pages side by side, moved by the platform's own scrolling, which stays smooth while the app is busy. */
export function Pages({
  ref,
  pages,
  pageWidth,
  edge = 0,
  from,
  isLocked,
  onPage,
  onRest,
  style,
}: PagesProps) {
  const scroller = useRef<ScrollView>(null);
  const current = useRef(from);
  const isHeld = useRef(false);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isStill = useReducedMotion();

  const goTo = (index: number, { animated = true } = {}) =>
    scroller.current?.scrollTo({ x: index * pageWidth, animated: animated && !isStill });
  useImperativeHandle(ref, () => ({ goTo, isHeld: () => isHeld.current }));

  const stayOnPage = () => goTo(current.current, { animated: false });
  const keepPage = useEffectEvent(stayOnPage);
  useLayoutEffect(() => keepPage(), [pageWidth]);
  useEffect(() => () => clearTimeout(restTimer.current), []);

  function rest() {
    if (isHeld.current) restTimer.current = setTimeout(rest, 100);
    else onRest?.(current.current);
  }

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // a browser scrolls the pages back to the first one while another screen covers them: the current page stays
    if (nativeEvent.layoutMeasurement?.width === 0) return;
    current.current = Math.round(nativeEvent.contentOffset.x / pageWidth);
    onPage(current.current);
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(rest, 100);
  }

  const hold = () => void (isHeld.current = true);
  const release = () => void (isHeld.current = false);
  const snap = snapping(pageWidth);
  return (
    <ScrollView
      {...snap.scroller}
      ref={scroller}
      horizontal
      scrollEnabled={!isLocked}
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: from * pageWidth, y: 0 }}
      scrollEventThrottle={16}
      onScroll={follow}
      onLayout={({ nativeEvent }) => nativeEvent.layout.width > 0 && stayOnPage()}
      onTouchStart={hold}
      onTouchEnd={release}
      onTouchCancel={release}
      onScrollBeginDrag={hold}
      onScrollEndDrag={release}
      style={[snap.scroller.style, style]}
      contentContainerStyle={{ paddingHorizontal: edge }}
    >
      {pages.map(({ key, content, isHidden }, index) => (
        <View
          key={key}
          // when the keyboard's focus moves to a page whose edge shows, a browser leaves the rest of the page hidden
          onFocus={() => goTo(index)}
          aria-hidden={isHidden}
          // keeps the keyboard out in browsers; React Native's types lack it
          {...{ inert: isHidden }}
          style={[snap.page, { width: pageWidth }]}
        >
          {content}
        </View>
      ))}
    </ScrollView>
  );
}
