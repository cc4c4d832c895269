import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '~/theme/tokens';
import { List } from '~/components/kit/List/List';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';

type PlaceRowsProps<Row> = {
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row, index: number) => ReactElement;
  /** A key or a text. */
  emptyMessage?: string;
  /** Shown below the message of an empty list, for example a button that leads on. */
  afterEmpty?: ReactNode;
};

/** A list of stores, cities or states to choose from. */
export const PlaceRows = <Row,>({
  rows,
  keyOf,
  renderRow,
  emptyMessage,
  afterEmpty,
}: PlaceRowsProps<Row>) => (
  <List
    data={rows}
    keyExtractor={keyOf}
    contentContainerStyle={styles.rows}
    renderItem={({ item, index }) => (
      <>
        {index > 0 && <Separator color="gray.100" />}
        {renderRow(item, index)}
      </>
    )}
    empty={
      <>
        {emptyMessage ? (
          <Text role="status" fontSize="lg" fontWeight="600" my="t6">
            {emptyMessage}
          </Text>
        ) : null}
        {afterEmpty}
      </>
    }
  />
);

const styles = StyleSheet.create({ rows: { paddingTop: space.t2 } });
