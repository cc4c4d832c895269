import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useCallback, useMemo, type Ref } from 'react';
import { View } from 'react-native';
import { KeyboardScroll, type KeyboardScrollProps } from '~/platform/keyboardScroll';
import { sidesOf } from '~/theme/column';
import { space } from '~/theme/tokens';
import { RefreshControl } from '../RefreshControl/RefreshControl';
import { useDistanceToEnd } from './distanceToEnd';
import { endDistance, type RowsProps } from './types';

/** The library pins rows only, so the pinned header is the first of them. */
const pin = { isPinned: true } as const;
const firstRow = [0];

const isPin = (row: unknown): row is typeof pin => row === pin;

const Scroller = (props: KeyboardScrollProps) => <KeyboardScroll {...props} keyboardGap={space.t5} />;

export function Rows<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  deafFrom,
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
  const before = pinnedHeader ? 1 : 0;
  const rows = useMemo<readonly (Item | typeof pin)[]>(
    () => (before ? [pin, ...data] : data),
    [before, data],
  );
  const sides = sidesOf(props.contentContainerStyle);
  const renderRow = useCallback(
    ({ item, index, target }: { item: Item | typeof pin; index: number; target: string }) =>
      isPin(item) ? (
        // the one that stays at the top stands outside of the content and its padding
        <View style={target === 'StickyHeader' && { paddingHorizontal: sides }}>{pinnedHeader}</View>
      ) : deafFrom === undefined ? (
        renderItem({ item, index: index - before })
      ) : (
        <View pointerEvents={index - before >= deafFrom ? 'none' : 'auto'}>
          {renderItem({ item, index: index - before })}
        </View>
      ),
    [renderItem, pinnedHeader, before, sides, deafFrom],
  );
  return (
    <FlashList<Item | typeof pin>
      {...props}
      {...listeners}
      ref={ref as Ref<FlashListRef<Item | typeof pin>>} // it can do all that ours can
      data={rows}
      renderItem={renderRow}
      keyExtractor={(item, index) => (isPin(item) ? 'pinnedHeader' : keyExtractor(item, index - before))}
      getItemType={(item) => (isPin(item) ? 'pinnedHeader' : undefined)}
      stickyHeaderIndices={before ? firstRow : undefined}
      renderScrollComponent={Scroller as never}
      // a row that a search has found is pressed while the keyboard is open
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header}
      ListFooterComponent={
        before && !data.length ? (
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
