import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ListHandle {
  scrollToEnd: (options: { animated: boolean }) => void;
}

export type RowsProps<Item> = {
  ref?: Ref<ListHandle>;
  data: readonly Item[];
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  numColumns?: number;
  /** Scrolls away with the rows. */
  header?: ReactElement | null;
  /** Stays in view, below the `header` at first, then at the top. Phones draw it twice, so it must not keep state. */
  pinnedHeader?: ReactElement | null;
  footer?: ReactElement | null;
  /** Shown while there are no rows. */
  empty?: ReactElement | null;
  /** Runs when the end comes near, to load the next page. Runs again only when the list has grown. */
  onEndReached?: () => void;
  /** Receives the height of the content below the visible part, whenever it changes, and whether the list was ever scrolled. */
  onDistanceToEnd?: (distance: number, hasScrolled: boolean) => void;
  /** The customer pulled the list down. */
  onRefresh?: () => void;
  isRefreshing?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** How near the end comes before the next page is loaded, in heights of the list. */
export const endDistance = 0.2;
