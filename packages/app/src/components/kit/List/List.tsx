import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '~/theme/tokens';
import { Button } from '../Button/Button';
import { Spinner } from '../Spinner/Spinner';
import { Rows } from './Rows';
import type { RowsProps } from './types';

type ListProps<Item> = RowsProps<Item> & {
  /** The next page is on its way. */
  isLoadingMore?: boolean;
  /** The next page couldn't be loaded: a button at the end loads it again. */
  hasMoreFailed?: boolean;
};

/**
 * The list for many rows: only those near the visible part are mounted. It scrolls by itself, so it needs a parent with
 * a height of its own: a screen that doesn't scroll, or a box.
 */
export function List<Item>({ isLoadingMore = false, hasMoreFailed, footer, ...props }: ListProps<Item>) {
  const { data, onEndReached } = props;
  const rowsBefore = useRef<number>(undefined);
  const continueAfterEmptyPage = useEffectEvent(() => {
    const hasGrown = rowsBefore.current !== data.length;
    rowsBefore.current = isLoadingMore ? data.length : undefined;
    // A page that adds no row doesn't move the list's end, so nothing else would load the next page. A list that doesn't
    // say whether its pages fail is left alone: it could load a failing page again and again.
    if (!isLoadingMore && hasMoreFailed === false && !hasGrown) onEndReached?.();
  });
  useEffect(() => continueAfterEmptyPage(), [isLoadingMore]);

  let end = footer;
  if (isLoadingMore) {
    end = <Spinner style={styles.loading} />;
  } else if (hasMoreFailed && onEndReached) {
    end = (
      <Button variant="cancel" style={styles.again} onPress={onEndReached}>
        error.try_again
      </Button>
    );
  }
  return <Rows {...props} footer={end} />;
}

const styles = StyleSheet.create({
  loading: { height: 40 },
  again: { alignSelf: 'center', marginVertical: space.t4 },
});
