/*
 * Tells how an order is paid and offers to pay it while the payment is pending. A named offline
 * payment makes it a payment on delivery, and anything else counts as online; the type and the
 * method both follow this rule, so they agree with each other. The change is shown for offline
 * payments only.
 */
import { LabelledValue } from '~/components/order/LabelledValue/LabelledValue';
import { PayOrder } from '~/components/order/PayOrder/PayOrder';
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import { textNamed } from '~/i18n/textNamed';
import { translate } from '~/i18n/translate';
import { space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import type { PlacedOrder } from '../useOrderDetails';

const say = (name: string) => translate(`screen.order_details.payment_info.${name}`);

/** Such as "Cartão de crédito **** 4821", or the store's own name for a payment on delivery. */
function methodOf({ offlinePayment, onlinePayment }: PlacedOrder): string {
  // The offline payment comes first, so it also wins if the order has an online one.
  if (offlinePayment?.payment) return offlinePayment.payment;
  if (!onlinePayment?.payment) return '';
  const { payment, cardNumber } = onlinePayment;
  // Only the last four characters of the number are shown. The text starts with a space because it
  // is joined straight to the method's name: a number ending in 4821 gives " **** 4821", a missing
  // one gives nothing.
  const card = cardNumber ? ` **** ${cardNumber.slice(-4)}` : '';
  return textNamed('screen.order_details.payment_info.payment_methods', payment) + card;
}

/**
 * `as const` keeps the literal types, which a plain object would widen to string.
 */
const fact = { fontSize: 'md', fontWeight: '600' } as const;

/** How the order is paid, with a button to pay while the payment is due. */
export function PaymentInfo({ order }: { order: PlacedOrder }) {
  const { offlinePayment } = order;
  // Also guards the change below; a change of 0 draws no line.
  const isOffline = Boolean(offlinePayment?.payment);
  return (
    <Card>
      <Container gap="t1" mb="t1">
        <LabelledValue
          {...fact}
          label="screen.order_details.payment_info.payment_type_label"
          value={say(isOffline ? 'payment_type_upon_delivery' : 'payment_type_online')}
        />
        <LabelledValue
          {...fact}
          label="screen.order_details.payment_info.payment_method_label"
          value={methodOf(order)}
        />
      </Container>
      {isOffline && offlinePayment?.change ? (
        <Text raw mt="t5/2">
          {say('change_label')} {currency(offlinePayment.change)}
        </Text>
      ) : null}
      {order.pendingPayment && (
        <Container mt="t3">
          <PayOrder order={order} origin="detail" />
        </Container>
      )}
    </Card>
  );
}

/**
 * One shape used four times, for two labels and two values.
 */
const line: Shape = { width: 120, height: 15 };
const placeholder: Shape = { gap: space.t2, parts: [line, line, line, line] };

/**
 * OrderDetails draws this twice while it loads, as the card's place depends on whether the payment
 * is pending.
 */
export const ShimmerPaymentInfo = () => (
  <Card>
    <Shimmer shape={placeholder} />
  </Card>
);
