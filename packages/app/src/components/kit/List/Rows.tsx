/*
 * Draws the rows with FlashList and puts the pinned header, if there is one, in front of the data
 * as an extra row. Everything that FlashList reports by index is therefore shifted by `rowsBefore`
 * before it reaches the caller's `renderItem` and `keyExtractor`, which only ever see their own
 * items.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useCallback, useMemo, type Ref } from 'react';
import { View } from 'react-native';
import { KeyboardScroll, type KeyboardScrollProps } from '~/platform/keyboardScroll';
import { sidesOf } from '~/theme/column';
import { space } from '~/theme/tokens';
import { RefreshControl } from '../RefreshControl/RefreshControl';
import { useDistanceToEnd } from './distanceToEnd';
import { endDistance, type RowsProps } from './types';

/** FlashList can pin only rows, so the pinned header is passed as its first row. */
const pin = { isPinned: true } as const;
const firstRow = [0];

/**
 * Compares by identity, so an item that happens to have an `isPinned` field is still an ordinary
 * row.
 */
const isPin = (row: unknown): row is typeof pin => row === pin;

/**
 * Defined outside `Rows` because a component created during rendering would be a new type each
 * time, and React would remount the whole scroller.
 */
const Scroller = (props: KeyboardScrollProps) => <KeyboardScroll {...props} keyboardGap={space.t5} />;

export function Rows<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  header,
  pinnedHeader,
  footer,
  empty,
  onRefresh,
  isRefreshing = false,
  onDistanceToEnd,
  ...props
}: RowsProps<Item>) {
  const listeners = useDistanceToEnd(onDistanceToEnd);
  const rowsBefore = pinnedHeader ? 1 : 0;
  // With a pinned header, 3 items make 4 rows, and the last one's index 3 becomes 2 for the
  // caller. Memoised, so the list gets a new array only when the data changes or the header comes
  // or goes.
  const rows = useMemo<readonly (Item | typeof pin)[]>(
    () => (rowsBefore ? [pin, ...data] : data),
    [rowsBefore, data],
  );
  const sides = sidesOf(props.contentContainerStyle);
  const renderRow = useCallback(
    ({ item, index, target }: { item: Item | typeof pin; index: number; target: string }) => {
      if (isPin(item)) {
        // at the top, the pinned header is drawn outside of the content and its padding
        return <View style={target === 'StickyHeader' && { paddingHorizontal: sides }}>{pinnedHeader}</View>;
      }
      return renderItem({ item, index: index - rowsBefore });
    },
    [renderItem, pinnedHeader, rowsBefore, sides],
  );
  // With a pinned header the list has at least one row, so `ListEmptyComponent` can't appear;
  // `empty` is then drawn above the footer instead.
  return (
    <FlashList<Item | typeof pin>
      {...props}
      {...listeners}
      ref={ref as Ref<FlashListRef<Item | typeof pin>>} // has all methods of our `ListHandle`
      data={rows}
      renderItem={renderRow}
      keyExtractor={(item, index) => (isPin(item) ? 'pinnedHeader' : keyExtractor(item, index - rowsBefore))}
      getItemType={(item) => (isPin(item) ? 'pinnedHeader' : undefined)}
      stickyHeaderIndices={rowsBefore ? firstRow : undefined}
      renderScrollComponent={Scroller as never}
      // the first press on a search result counts, although the keyboard is still open
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header}
      ListFooterComponent={
        rowsBefore && !data.length ? (
          <>
            {empty}
            {footer}
          </>
        ) : (
          footer
        )
      }
      ListEmptyComponent={empty}
      onEndReachedThreshold={endDistance}
      refreshControl={onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
    />
  );
}
