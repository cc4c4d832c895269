/*
 * Ties swipeable pages to their dots. After the start, the active index changes only when Pages
 * reports a page through onPage. A press on a dot or a goTo on the ref just asks Pages to move,
 * and the dots follow its report.
 */
import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { space } from '~/theme/tokens';
import { Pages, type PagesRef } from '../Pages/Pages';
import { Dots } from './Dots';

export type PagerRef = { getActiveIndex(): number; goTo(index: number): void };

export type PagerProps = {
  /** The page to start on. */
  from?: number;
  controlsProps?: {
    dotsTouchable?: boolean;
    dotActiveStyle?: ViewStyle;
    /** There are no arrows, only dots. */
    prevPos?: false;
    nextPos?: false;
  };
};

/** Pages to swipe through, with a dot for each. */
export function Pager({
  ref,
  from = 0,
  controlsProps: { dotsTouchable = false, dotActiveStyle } = {},
  children,
}: PagerProps & { ref: Ref<PagerRef>; children: readonly ReactNode[] }) {
  // The window's width serves until the first layout gives the real one. A measured 0 keeps the
  // last width: 390 followed by 0 stays 390.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const [active, setActive] = useState(from);
  const pages = useRef<PagesRef>(null);
  const goTo = (index: number) => pages.current?.goTo(index);
  // Rebuilt for each active page, as getActiveIndex would otherwise go on returning the page of
  // the first render. goTo reads a ref, so it needs no dependency.
  useImperativeHandle(ref, () => ({ getActiveIndex: () => active, goTo }), [active]);

  return (
    <View
      style={styles.pager}
      // in a browser, a screen behind another one has no width
      onLayout={({ nativeEvent }) => setWidth((current) => nativeEvent.layout.width || current)}
    >
      <Pages
        ref={pages}
        pageWidth={width}
        from={from}
        onPage={setActive}
        pages={children.map((content, index) => ({
          key: `${index}`,
          content,
          isHidden: index !== active,
        }))}
      />
      <Dots
        count={children.length}
        active={active}
        activeStyle={dotActiveStyle}
        onPress={dotsTouchable ? goTo : undefined}
        style={styles.dots}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1, backgroundColor: '#fff' },
  dots: { marginTop: -space.t2, marginBottom: space.t10 },
});
