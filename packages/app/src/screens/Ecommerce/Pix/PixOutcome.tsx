/*
 * Shows how a Pix order ended: an animation, a heading, the order's id and a button that opens its
 * details. It keeps no state and decides nothing about the payment itself, since usePix supplies
 * the order, its outcome and the handler.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import { ErrorAnimation } from '~/resources/animations/ErrorAnimation';
import { SuccessAnimation } from '~/resources/animations/SuccessAnimation';
import { orderStatusOf } from '~/rules/orderStatus';
import type { usePix } from './usePix';

/**
 * NonNullable drops the undefined that settled holds until the payment is known to be no longer
 * due, so a caller has to check settled before it can render this.
 */
type PixOutcomeProps = Pick<ReturnType<typeof usePix>, 'onOpenDetails'> &
  NonNullable<ReturnType<typeof usePix>['settled']>;

/** Says what has become of an order that needn't be paid any more: it is paid, or it has been cancelled. */
export function PixOutcome({ order, outcome, onOpenDetails }: PixOutcomeProps) {
  // A null status also counts as 'success' in outcomeOf. Only DENIED, CANCELED and REFUNDED lead
  // to the error picture, with the order's own status label as the heading.
  const Picture = outcome === 'success' ? SuccessAnimation : ErrorAnimation;
  return (
    <View style={styles.content}>
      <View style={styles.picture} aria-hidden>
        <Picture still />
      </View>
      <Text role="heading" fontSize="2xl" fontWeight="700" textAlign="center" mt="t6">
        {outcome === 'success' ? 'screen.pix.payment_success' : orderStatusOf(order).label}
      </Text>
      <Text fontSize="md" color="gray.600" mt="t1" i18nProps={{ orderId: order.id }}>
        screen.order_details.title_web
      </Text>
      <Button mt="t6" testID="order_details" onPress={onOpenDetails} style={styles.button}>
        screen.order_history.order_details
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 240, height: 240 },
  button: { alignSelf: 'stretch' },
});
