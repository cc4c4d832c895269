import { FlashList } from '@shopify/flash-list';
import { endDistance, type RowsProps } from './types';

export const Rows = <Item,>({ header, footer, empty, isRefreshing, ...props }: RowsProps<Item>) => (
  <FlashList
    {...props}
    // a row that a search has found is pressed while the keyboard is open
    keyboardShouldPersistTaps="handled"
    ListHeaderComponent={header}
    ListFooterComponent={footer}
    ListEmptyComponent={empty}
    onEndReachedThreshold={endDistance}
    refreshing={isRefreshing}
  />
);
