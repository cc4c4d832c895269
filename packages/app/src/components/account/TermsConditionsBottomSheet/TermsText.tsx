import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradient } from '~/theme/gradient';
import { space } from '~/theme/tokens';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { SheetScrollView } from '~/components/kit/BottomSheet/scrolling';
import { RenderHtml } from '~/components/kit/RenderHtml/RenderHtml';

type TermsTextProps = { children: string; onEndReached: () => void };

/** A screen reader stops at the last line, and not where the scrolling ends. */
const nearEnough = space.t6;

export function TermsText({ children, onEndReached }: TermsTextProps) {
  const seen = useRef({ offset: 0, height: 0, whole: 0 });
  const [isAtEnd, setAtEnd] = useState(true);
  /** Also what fits without scrolling has been read to its end. */
  const see = (change: Partial<typeof seen.current>) => {
    const { offset, height, whole } = Object.assign(seen.current, change);
    if (!height || !whole) return;
    const isEnd = offset + height >= whole - nearEnough;
    setAtEnd(isEnd);
    if (isEnd) onEndReached();
  };

  return (
    <View style={styles.frame}>
      <SheetScrollView
        testID="termsFlatListScroll"
        // a browser scrolls with the keyboard only what can have the focus
        tabIndex={0}
        style={styles.text}
        contentContainerStyle={styles.content}
        onScroll={({ nativeEvent }) => see({ offset: nativeEvent.contentOffset.y })}
        onLayout={({ nativeEvent }) => see({ height: nativeEvent.layout.height })}
        onContentSizeChange={(_, whole) => see({ whole })}
      >
        <RenderHtml>{children}</RenderHtml>
      </SheetScrollView>
      {!isAtEnd && (
        <View style={styles.more}>
          <AwesomeIcon icon="chevron-down" size="lg" color="gray.600" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // room for the ring of the focus
  frame: { flex: 1, marginHorizontal: -space.t2 },
  text: { flex: 1 },
  content: { paddingHorizontal: space.t2 },
  /** A text that happens to be cut between two lines would look finished. */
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
