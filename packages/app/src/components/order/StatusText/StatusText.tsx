/*
 * Shows the label and colour that `orderStatusOf` derives from an order.
 */
import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '~/components/kit/Text/Text';
import { orderStatusOf } from '~/rules/orderStatus';

type StatusTextProps = Omit<TextProps, 'children'> & { order: Parameters<typeof orderStatusOf>[0] };

/** An order's status in capitals, in the status's colour. */
export function StatusText({ order, ...props }: StatusTextProps) {
  // Callers can change the size and weight, but `color` and `style` come after the spread, so the
  // status's own colour and the capitals win.
  const { label, color } = orderStatusOf(order);
  return (
    <Text raw fontSize="xs" fontWeight="600" {...props} color={color} style={styles.capitals}>
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({ capitals: { textTransform: 'uppercase', letterSpacing: 0.3 } });
