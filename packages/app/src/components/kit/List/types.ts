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
  /** Rows from here on ignore presses. */
  deafFrom?: number;
  /** Scrolls away with the rows. */
  header?: ReactElement | null;
  /** Stays at the top, below the `header` while that is in view. Phones draw it twice: it keeps no state. */
  pinnedHeader?: ReactElement | null;
  footer?: ReactElement | null;
  /** Stands in place of the rows while there are none. */
  empty?: ReactElement | null;
  /** The end comes near: time for the next page. Runs again only when the list has grown. */
  onEndReached?: () => void;
  /** Hears how much content is left below the visible part, whenever that changes. */
  onDistanceToEnd?: (distance: number) => void;
  /** The customer pulled the list down. */
  onRefresh?: () => void;
  isRefreshing?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** How near the end comes before the next page is asked for, in heights of the list. */
export const endDistance = 0.2;
