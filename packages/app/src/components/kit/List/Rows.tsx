import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { useDistanceToEnd } from './distanceToEnd';
import { endDistance, type RowsProps } from './types';

export function Rows<Item>({
  ref,
  header,
  footer,
  empty,
  isRefreshing,
  onDistanceToEnd,
  ...props
}: RowsProps<Item>) {
  const listeners = useDistanceToEnd(onDistanceToEnd);
  return (
    <FlashList
      {...props}
      {...listeners}
      ref={ref as Ref<FlashListRef<Item>>} // it can do all that ours can
      // a row that a search has found is pressed while the keyboard is open
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ListEmptyComponent={empty}
      onEndReachedThreshold={endDistance}
      refreshing={isRefreshing}
    />
  );
}
