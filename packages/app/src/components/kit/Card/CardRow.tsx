/*
 * Draws a list row that rounds only the corners on the outside of the list and puts a separator
 * under every row but the last. A list of one row sets both flags, which rounds all four corners
 * and leaves the separator out.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { radius, shadows, space } from '~/theme/tokens';
import { Separator } from '../Separator/Separator';

export type CardRowProps = { isFirst: boolean; isLast: boolean };

/** A row of a list: together the rows look like one card. */
export const CardRow = ({ isFirst, isLast, style, children, ...props }: ViewProps & CardRowProps) => (
  <View {...props} style={[styles.row, isFirst && styles.first, isLast && styles.last, style]}>
    {children}
    {!isLast && <Separator />}
  </View>
);

const styles = StyleSheet.create({
  row: { ...shadows.card, paddingTop: space.t4, paddingHorizontal: space.t4, backgroundColor: '#fff' },
  first: { borderTopLeftRadius: radius.card, borderTopRightRadius: radius.card },
  last: { borderBottomLeftRadius: radius.card, borderBottomRightRadius: radius.card },
});
