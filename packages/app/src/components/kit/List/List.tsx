import { StyleSheet } from 'react-native';
import { Spinner } from '../Spinner/Spinner';
import { Rows } from './Rows';
import type { RowsProps } from './types';

type ListProps<Item> = RowsProps<Item> & {
  /** The next page is on its way. */
  isLoadingMore?: boolean;
};

/**
 * The one list for many rows: only those near the visible part are mounted. It scrolls by itself,
 * so what holds it has a height of its own: a screen without scrolling, or a box.
 */
export const List = <Item,>({ isLoadingMore, footer, ...props }: ListProps<Item>) => (
  <Rows {...props} footer={isLoadingMore ? <Spinner style={styles.loading} /> : footer} />
);

const styles = StyleSheet.create({ loading: { height: 40 } });
