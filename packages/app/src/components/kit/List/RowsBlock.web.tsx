import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { Near } from './Near.web';
import type { RowsProps } from './types';

type LinesProps<Item> = Pick<RowsProps<Item>, 'data' | 'renderItem' | 'keyExtractor' | 'numColumns'> & {
  from: number;
  to: number;
};

function Lines<Item>({ data, renderItem, keyExtractor, numColumns = 1, from, to }: LinesProps<Item>) {
  const cell = { width: `${100 / numColumns}%` as DimensionValue };
  return data.slice(from, to).map((item, place) => (
    <View key={keyExtractor(item, from + place)} style={cell}>
      {renderItem({ item, index: from + place })}
    </View>
  ));
}

type RowsBlockProps<Item> = LinesProps<Item> & {
  isFirst: boolean;
  /** The height to reserve until the block has been mounted. */
  height: number;
  onHeight?: (height: number) => void;
};

/** Each further page comes in a new `data` array. Blocks whose own rows are the same needn't render again. */
function isSame<Item>(before: RowsBlockProps<Item>, now: RowsBlockProps<Item>) {
  const names = Object.keys(now) as (keyof typeof now)[];
  if (names.some((name) => name !== 'data' && before[name] !== now[name])) return false;

  const rowsBefore = before.data.slice(now.from, now.to);
  const rows = now.data.slice(now.from, now.to);
  return rows.length === rowsBefore.length && rows.every((row, place) => row === rowsBefore[place]);
}

/** The rows between `from` and `to`, which are mounted together when they come near the visible part. */
export const RowsBlock = memo(function RowsBlock<Item>({
  isFirst,
  height,
  onHeight,
  ...lines
}: RowsBlockProps<Item>) {
  return (
    <Near
      isFirst={isFirst}
      estimate={{ height }}
      onLayout={
        onHeight &&
        // behind another screen the block measures 0, which must not shorten the list
        (({ nativeEvent: { layout } }) => layout.height && onHeight(layout.height))
      }
      style={styles.block}
    >
      <Lines {...lines} />
    </Near>
  );
}, isSame) as <Item>(props: RowsBlockProps<Item>) => ReactNode;

const styles = StyleSheet.create({
  block: { flexDirection: 'row', flexWrap: 'wrap' },
});
