import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '~/theme/tokens';
import { Button } from '../Button/Button';
import { Spinner } from '../Spinner/Spinner';
import { Rows } from './Rows';
import type { RowsProps } from './types';
import { useMovedRows } from './useMovedRows';

type ListProps<Item> = Omit<RowsProps<Item>, 'deafFrom'> & {
  /** The customer deletes rows here: those that move up into a deleted one's place ignore presses for a moment. */
  losesRows?: boolean;
  /** The next page is on its way. */
  isLoadingMore?: boolean;
  /** It couldn't be had: a button at the end asks for it again. */
  hasMoreFailed?: boolean;
};

/**
 * The one list for many rows: only those near the visible part are mounted. It scrolls by itself,
 * so what holds it has a height of its own: a screen without scrolling, or a box.
 */
export function List<Item>({
  losesRows = false,
  isLoadingMore = false,
  hasMoreFailed,
  footer,
  ...props
}: ListProps<Item>) {
  const { data, keyExtractor, onEndReached } = props;
  const movedFrom = useMovedRows(data, keyExtractor);
  const rowsBefore = useRef<number>(undefined);
  const goOn = useEffectEvent(() => {
    const hasGrown = rowsBefore.current !== data.length;
    rowsBefore.current = isLoadingMore ? data.length : undefined;
    // A page of which no row is shown moves the end nowhere, so nothing else would ask for the next. One that may have
    // failed isn't asked for again and again, though.
    if (!isLoadingMore && hasMoreFailed === false && !hasGrown) onEndReached?.();
  });
  useEffect(() => goOn(), [isLoadingMore]);

  const end = isLoadingMore ? (
    <Spinner style={styles.loading} />
  ) : hasMoreFailed && onEndReached ? (
    <Button variant="cancel" style={styles.again} onPress={onEndReached}>
      error.try_again
    </Button>
  ) : (
    footer
  );
  return <Rows {...props} deafFrom={losesRows ? movedFrom : undefined} footer={end} />;
}

const styles = StyleSheet.create({
  loading: { height: 40 },
  again: { alignSelf: 'center', marginVertical: space.t4 },
});
