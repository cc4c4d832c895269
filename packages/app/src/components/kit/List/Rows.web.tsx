import {
  memo,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type RefObject,
} from 'react';
import { StyleSheet, View, type ScrollView, type DimensionValue, type ViewStyle } from 'react-native';
import { columnOf } from '~/theme/column';
import { RefreshControl } from '../RefreshControl/RefreshControl';
import { useDistanceToEnd } from './distanceToEnd';
import { Near } from './Near.web';
import { Scroller } from './Scroller';
import { endDistance, type RowsProps } from './types';

/** Few enough to mount between two frames of a slow phone. */
const linesInBlock = 4;

/**
 * Mounts the blocks of lines near the visible part. They stand in the page in their order, which the keyboard
 * and screen readers follow; the list for phones moves its rows about to use them again.
 */
export function Rows<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  numColumns = 1,
  deafFrom = Infinity,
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
  const scroller = useRef<ScrollView>(null); // none where the page itself scrolls;
  const end = useRef<View>(null);
  const bottom = useRef<View>(null);
  const [blockHeight, setBlockHeight] = useState(300);
  const blockSize = linesInBlock * numColumns;

  useImperativeHandle(
    ref,
    () => ({
      scrollToEnd(options) {
        if (scroller.current) return scroller.current.scrollToEnd(options);
        const behavior = options.animated ? 'smooth' : 'instant';
        (bottom.current as unknown as HTMLElement).scrollIntoView({ block: 'end', behavior });
      },
    }),
    [],
  );

  const reachEnd = useEffectEvent(() => onEndReached?.());
  useEffect(() => {
    const observer = new IntersectionObserver((changes) => changes.at(-1)!.isIntersecting && reachEnd(), {
      root: scroller.current as unknown as HTMLElement,
      rootMargin: `${endDistance * 100}%`,
    });
    observer.observe(end.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, [data.length]);

  return (
    <Scroller
      {...listeners}
      ref={scroller}
      style={[styles.clearOfBars, pinnedHeader && styles.clearOfPin]}
      refreshControl={onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      contentContainerStyle={numColumns === 1 ? columnOf(contentContainerStyle) : contentContainerStyle}
      testID={testID}
    >
      {header}
      {pinnedHeader ? <View style={styles.pin}>{pinnedHeader}</View> : null}
      {data.length === 0 && empty}
      {Array.from({ length: Math.ceil(data.length / blockSize) }, (_, block) => (
        <Block
          key={block}
          scroller={scroller}
          isFirst={block < 3}
          height={blockHeight}
          onHeight={block ? undefined : setBlockHeight}
          data={data}
          renderItem={renderItem}
          keyExtractor={keyExtractor}
          numColumns={numColumns}
          deafFrom={deafFrom}
          from={block * blockSize}
          to={(block + 1) * blockSize}
        />
      ))}
      <View ref={end} />
      {footer}
      <View ref={bottom} />
    </Scroller>
  );
}

type LinesProps<Item> = Pick<
  RowsProps<Item>,
  'data' | 'renderItem' | 'keyExtractor' | 'numColumns' | 'deafFrom'
> & {
  from: number;
  to: number;
};

function Lines<Item>({
  data,
  renderItem,
  keyExtractor,
  numColumns = 1,
  deafFrom = Infinity,
  from,
  to,
}: LinesProps<Item>) {
  const cell = { width: `${100 / numColumns}%` as DimensionValue };
  return data.slice(from, to).map((item, place) => (
    <View key={keyExtractor(item, from + place)} style={[cell, from + place >= deafFrom && styles.deaf]}>
      {renderItem({ item, index: from + place })}
    </View>
  ));
}

type BlockProps<Item> = LinesProps<Item> & {
  scroller: RefObject<ScrollView | null>;
  isFirst: boolean;
  /** About what it takes before it has been seen. */
  height: number;
  onHeight?: (height: number) => void;
};

/** A further page makes a new list, in which the rows of the blocks before are the same. */
const hasSameRows = <Item,>(
  { data, ...before }: BlockProps<Item>,
  { data: list, ...now }: BlockProps<Item>,
) =>
  Object.entries(now).every(([name, value]) => before[name as keyof typeof before] === value) &&
  (data === list ||
    (Math.min(data.length, now.to) === Math.min(list.length, now.to) &&
      list.slice(now.from, now.to).every((item, place) => item === data[now.from + place])));

const Block = memo(function Block<Item>({ scroller, isFirst, height, onHeight, ...lines }: BlockProps<Item>) {
  return (
    <Near
      scroller={scroller}
      isFirst={isFirst}
      estimate={{ height }}
      onLayout={
        onHeight &&
        // under another screen it measures as 0 high, and the list must be as long as before when that one goes
        (({ nativeEvent: { layout } }) => layout.height && onHeight(layout.height))
      }
      style={styles.block}
    >
      <Lines {...lines} />
    </Near>
  );
}, hasSameRows) as <Item>(props: BlockProps<Item>) => React.ReactNode;

const styles = StyleSheet.create({
  /** What the keyboard moves to is not left under a bar that lies over the list's foot, */
  clearOfBars: { scrollPaddingBottom: 80 } as ViewStyle,
  /** nor under its pinned header. */
  clearOfPin: { scrollPaddingTop: 60 } as ViewStyle,
  /** The storefront's own header stands above. */
  pin: { position: 'sticky', top: 'var(--bar, 0px)', zIndex: 1 } as object,
  deaf: { pointerEvents: 'none' },
  block: { flexDirection: 'row', flexWrap: 'wrap' },
});
