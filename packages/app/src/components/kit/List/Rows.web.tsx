import { useEffect, useEffectEvent, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type ScrollView, type ViewStyle } from 'react-native';
import { elementOf } from '~/platform/elementOf.web';
import { scrollerOf } from '~/platform/scrollerOf';
import { columnOf } from '~/theme/column';
import { RefreshControl } from '../RefreshControl/RefreshControl';
import { useDistanceToEnd } from './distanceToEnd';
import { RowsBlock } from './RowsBlock.web';
import { Scroller } from './Scroller';
import { endDistance, type RowsProps } from './types';

/** A slow phone can mount four lines between two frames. */
const linesInBlock = 4;

/**
 * Mounts the blocks of lines near the visible part. The phones' list reuses its rows out of order; here they stand in
 * the page in their order, which the keyboard and screen readers follow.
 */
export function Rows<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  numColumns = 1,
  header,
  pinnedHeader,
  footer,
  empty,
  onEndReached,
  onRefresh,
  isRefreshing = false,
  onDistanceToEnd,
  contentContainerStyle,
  testID,
}: RowsProps<Item>) {
  const listeners = useDistanceToEnd(onDistanceToEnd);
  const end = useRef<View>(null);
  const [blockHeight, setBlockHeight] = useState(300);
  const blockSize = linesInBlock * numColumns;

  const reachEnd = useEffectEvent(() => onEndReached?.());
  useEffect(() => {
    const node = elementOf(end.current);
    const observer = new IntersectionObserver((changes) => changes.at(-1)!.isIntersecting && reachEnd(), {
      root: scrollerOf(node),
      rootMargin: `${endDistance * 100}%`,
    });
    observer.observe(node);
    return () => observer.disconnect();
  }, [data.length]);

  return (
    <Scroller
      {...listeners}
      ref={ref as Ref<ScrollView>} // has all methods of our `ListHandle`
      style={[styles.clearOfBars, pinnedHeader && styles.clearOfPin]}
      refreshControl={onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      contentContainerStyle={numColumns === 1 ? columnOf(contentContainerStyle) : contentContainerStyle}
      testID={testID}
    >
      {header}
      {pinnedHeader ? <View style={styles.pin}>{pinnedHeader}</View> : null}
      {data.length === 0 && empty}
      {Array.from({ length: Math.ceil(data.length / blockSize) }, (_, block) => (
        <RowsBlock
          key={block}
          isFirst={block < 3}
          height={blockHeight}
          onHeight={block ? undefined : setBlockHeight}
          data={data}
          renderItem={renderItem}
          keyExtractor={keyExtractor}
          numColumns={numColumns}
          from={block * blockSize}
          to={(block + 1) * blockSize}
        />
      ))}
      <View ref={end} />
      {footer}
    </Scroller>
  );
}

const styles = StyleSheet.create({
  /** Keeps the element that the keyboard moves to clear of a bar over the list's foot. */
  clearOfBars: { scrollPaddingBottom: 80 } as ViewStyle,
  /** Keeps it clear of the pinned header. */
  clearOfPin: { scrollPaddingTop: 60 } as ViewStyle,
  /** Sticks below the storefront's own header, whose height is `--bar`. */
  pin: { position: 'sticky', top: 'var(--bar, 0px)', zIndex: 1 } as object,
});
