import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '~/theme/tokens';
import { SheetScrollView } from '~/components/kit/BottomSheet/scrolling';
import { RenderHtml } from '~/components/kit/RenderHtml/RenderHtml';

type TermsTextProps = { children: string; onEndReached: () => void };

/** A screen reader stops at the last line, and not where the scrolling ends. */
const nearEnough = space.t6;

export function TermsText({ children, onEndReached }: TermsTextProps) {
  const seen = useRef({ offset: 0, height: 0, whole: 0 });
  /** Also what fits without scrolling has been read to its end. */
  const see = (change: Partial<typeof seen.current>) => {
    const { offset, height, whole } = Object.assign(seen.current, change);
    if (height && whole && offset + height >= whole - nearEnough) onEndReached();
  };

  return (
    <SheetScrollView
      testID="termsFlatListScroll"
      // a browser scrolls with the keyboard only what can have the focus
      tabIndex={0}
      style={styles.frame}
      contentContainerStyle={styles.content}
      onScroll={({ nativeEvent }) => see({ offset: nativeEvent.contentOffset.y })}
      onLayout={({ nativeEvent }) => see({ height: nativeEvent.layout.height })}
      onContentSizeChange={(_, whole) => see({ whole })}
    >
      <RenderHtml>{children}</RenderHtml>
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  // room for the ring of the focus
  frame: { flex: 1, marginHorizontal: -space.t2 },
  content: { paddingHorizontal: space.t2 },
});
