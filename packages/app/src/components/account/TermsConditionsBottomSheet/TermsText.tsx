import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradient } from '~/theme/gradient';
import { space } from '~/theme/tokens';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { SheetScrollView } from '~/components/kit/BottomSheet/scrolling';
import { RenderHtml } from '~/components/kit/RenderHtml/RenderHtml';

type TermsTextProps = { children: string; onEndReached: () => void };

/** A screen reader stops at the last line, a little before the scrolling ends. */
const nearEnough = space.t6;

/** For so many milliseconds after a sheet opens, its height still changes, and a long text can seem to fit. */
const settling = 500;

export function TermsText({ children, onEndReached }: TermsTextProps) {
  const seen = useRef({ offset: 0, height: 0, whole: 0 });
  /** Unknown until the text is drawn. */
  const [isAtEnd, setAtEnd] = useState<boolean>();
  const see = (change: Partial<typeof seen.current>) => {
    const { offset, height, whole } = Object.assign(seen.current, change);
    if (!height || !whole) return;
    const isEnd = offset + height >= whole - nearEnough;
    setAtEnd(isEnd);
    if (isEnd && offset > 0) onEndReached();
  };

  // a text that fits without scrolling counts as read, too
  const reachEnd = useEffectEvent(onEndReached);
  useEffect(() => {
    if (!isAtEnd) return;
    const timer = setTimeout(() => reachEnd(), settling);
    return () => clearTimeout(timer);
  }, [isAtEnd]);

  return (
    <View style={styles.frame}>
      <SheetScrollView
        testID="termsFlatListScroll"
        // in a browser, the keyboard scrolls only elements that can have the focus
        tabIndex={0}
        style={styles.text}
        contentContainerStyle={styles.content}
        onScroll={({ nativeEvent }) => see({ offset: nativeEvent.contentOffset.y })}
        onLayout={({ nativeEvent }) => see({ height: nativeEvent.layout.height })}
        onContentSizeChange={(_, whole) => see({ whole })}
      >
        <RenderHtml>{children}</RenderHtml>
      </SheetScrollView>
      {isAtEnd === false && (
        <View style={styles.more}>
          <AwesomeIcon icon="chevron-down" size="lg" color="gray.600" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // leaves room for the focus ring
  frame: { flex: 1, marginHorizontal: -space.t2 },
  text: { flex: 1 },
  content: { paddingHorizontal: space.t2 },
  /** Fades the text out at its foot. A text cut off between two lines would look finished. */
  more: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 88,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
    ...gradient('linear-gradient(rgba(255, 255, 255, 0), #ffffff 75%)'),
  },
});
