/*
 * Lists the texts that the context has already prepared from the cart, and renders nothing until
 * there is a cart.
 */
import { Card } from '~/components/kit/Card/Card';
import { Fact } from '~/components/order/Fact/Fact';
import { useCartSummary } from '../CartSummaryProvider';

/** The choices of the earlier steps: time, receiver, address and payment. */
export function InfoUserDelivery() {
  const { info } = useCartSummary();
  if (!info) return null;
  // Empty parts are dropped before joining, so a schedule with hours but no date has no blank
  // first line.
  const schedule = [info.scheduledDate, info.scheduledTimeInfo].filter(Boolean).join('\n');
  return (
    <Card gap="t3">
      <Fact icon="clock" iconType="regular" label={info.scheduleTitle} value={schedule} />
      <Fact icon="user" label="screen.checkout.summary.receiver_name" value={info.receiverName} />
      <Fact icon="location-dot" label={info.deliveryTitle} value={info.deliveryInfo} />
      <Fact icon="credit-card" label="screen.checkout.summary.payment" value={info.paymentMethod} />
    </Card>
  );
}
